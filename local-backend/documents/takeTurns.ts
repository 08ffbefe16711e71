import {setImmediate as letOthersWork} from 'node:timers/promises';

const LONGEST_TURN = 15;

/** Long work waits for this after each small step, so that other requests are answered in between. */
export function takeTurns() {
  let start = performance.now();
  return async () => {
    if (performance.now() - start < LONGEST_TURN) return;
    await letOthersWork();
    start = performance.now();
  };
}
