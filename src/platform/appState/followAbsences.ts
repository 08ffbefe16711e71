import {appState} from '.';

/** Tells how many seconds the app was in the background, whenever it comes back. */
export function followAbsences(listener: (secondsAway: number) => void) {
  let leftAt: number | undefined;

  return appState.addListener((activity) => {
    if (activity === 'background') leftAt = Date.now();
    if (activity !== 'active' || leftAt === undefined) return;
    const secondsAway = (Date.now() - leftAt) / 1000;
    leftAt = undefined;
    listener(secondsAway);
  });
}
