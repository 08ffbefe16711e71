const PRESSES = ['pointerdown', 'wheel', 'keydown'];

export function onAnyPress(listener: () => void) {
  PRESSES.forEach((press) => document.addEventListener(press, listener, {capture: true, passive: true}));
  return () => PRESSES.forEach((press) => document.removeEventListener(press, listener, true));
}

export const pressWitness = {};
