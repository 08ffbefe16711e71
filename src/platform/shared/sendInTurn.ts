import {sendInTime} from './sendInTime';

const LONGEST_WAIT = 15_000;

let last: Promise<unknown> = Promise.resolve();

/**
 * Sends one request at a time to the collecting services, and gives up on what hangs. A browser has six connections to
 * a server, and over a weak line these services would hold them all.
 */
export function sendInTurn<Answer>(send: (signal: AbortSignal) => Promise<Answer>): Promise<Answer> {
  const turn = last.then(() => sendInTime(LONGEST_WAIT, send));
  last = turn.catch(() => {});
  return turn;
}
