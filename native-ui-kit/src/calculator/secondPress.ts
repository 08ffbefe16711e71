import {createContext} from 'react';

/** How long after the first half of a double press the second one may come. */
export const DOUBLE_PRESS_MS = 500;

/** The app's way to keep the second half of a double press from what lies below the first. */
export const LastPressCover = createContext(() => {});
