import {Platform} from 'react-native';

/** How a button says that it is the chosen one of several. */
export const sayChosen = (isChosen: boolean) =>
  isChosen ? {[Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected']: true} : undefined;
