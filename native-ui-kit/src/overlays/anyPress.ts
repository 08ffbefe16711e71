const listeners = new Set<() => void>();

/** Tells of the next presses anywhere on the page, each of which also does its own work. */
export function onAnyPress(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For the view around all pages, which hears of a touch before anything in it does. */
export const pressWitness = {
  onStartShouldSetResponderCapture() {
    listeners.forEach((tell) => tell());
    return false;
  },
};
