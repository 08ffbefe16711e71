import {useRoute} from '@react-navigation/native';

/** What the page was told to do when it is left. */
export function useGoBackActionByParams(): [(() => void) | undefined] {
  const {goBackAction} = (useRoute().params ?? {}) as {goBackAction?: unknown};
  return [typeof goBackAction === 'function' ? () => goBackAction() : undefined];
}
