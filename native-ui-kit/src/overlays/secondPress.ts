import {createContext, type ReactNode} from 'react';

/** How long after the first half of a double press the second one may come. */
export const DOUBLE_PRESS_MS = 500;

/** The app's way to keep the second half of a double press from what comes to lie below the first. */
export const SecondPress = createContext({
  coverLastPress: () => {},
  /** Lies over that spot for a moment. Each layer over the whole screen draws it for itself. */
  cover: undefined as ReactNode,
});
