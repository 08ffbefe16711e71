import type {ReactNode} from 'react';
import {Platform} from 'react-native';

/** How a button says that it is the chosen one of several. */
export const sayChosen = (isChosen: boolean) =>
  isChosen ? {[Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected']: true} : undefined;

/** How a field says what is wrong with it when a reader comes back to it. */
export const sayError = (error: string | undefined, errorId: string) => {
  if (!error) return undefined;
  return Platform.OS === 'web' ? {'aria-invalid': true, 'aria-describedby': errorId} : {accessibilityHint: error};
};

/** How a text field says that a list of suggestions is open, which the arrow keys then lead to. */
export const sayList = (listId?: string) =>
  Platform.OS === 'web' && listId
    ? ({role: 'combobox', 'aria-expanded': true, 'aria-controls': listId} as const)
    : undefined;

/** What of a title and its explanation can be said. */
export const joinSpoken = (...parts: ReactNode[]) =>
  parts.filter((part) => part && typeof part === 'string').join('. ');
