type Clear = () => void | Promise<void>;

const clears = new Set<Clear>();

/** Registers what a store or cache of a feature forgets when the session ends. Returns its removal. */
export function onSessionEnd(clear: Clear) {
  clears.add(clear);
  return () => void clears.delete(clear);
}

export const registeredClears = () => [...clears];
