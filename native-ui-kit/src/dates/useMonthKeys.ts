import type {ViewProps} from 'react-native';

/** Only browsers move between days by keys. */
export function useMonthKeys(_turn: (step: 1 | -1) => void): ViewProps | undefined {
  return undefined;
}
