import {onSessionEnd} from './onSessionEnd';

const clears: (() => void)[] = [];

/** Registers what names records of one store, and so is forgotten in the next store and after the session. */
export function onStoreLeave(clear: () => void) {
  clears.push(clear);
  onSessionEnd(clear);
}

export const forgetStore = () => clears.forEach((clear) => clear());
