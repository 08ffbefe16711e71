import {buildConfiguration} from '../buildConfiguration';
import {sendInTurn} from './sendInTurn';

export interface ServiceEvent {
  name: string;
  parameters?: Record<string, unknown>;
  userId?: string | null;
}

const FIRST_WAIT_MS = 2_000;
const LONGEST_WAIT_MS = 5 * 60_000;
const MAX_WAITING = 500;

/**
 * Sends events to one of the collecting services, in order and never in the way of a screen.
 * While the service can't be reached they wait, the oldest making room when there are too many.
 */
export function createEventQueue(service: string) {
  const {COLLECTOR_URL} = buildConfiguration;
  const waiting: string[] = [];
  let wait = FIRST_WAIT_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function send(body: string) {
    const headers = {'Content-Type': 'application/json'};
    const {status} = await sendInTurn((signal) =>
      fetch(`${COLLECTOR_URL}/${service}`, {method: 'POST', headers, body, signal}),
    );
    // An event that the service refuses would be refused again, and hold up those behind it.
    if (status >= 500) throw new Error(`${service} answered ${status}`);
  }

  async function sendAll() {
    try {
      while (waiting.length > 0) {
        const [event] = waiting;
        await send(event!);
        // It may have made room for newer ones meanwhile.
        if (waiting[0] === event) waiting.shift();
      }
      wait = FIRST_WAIT_MS;
      timer = undefined;
    } catch {
      wait = Math.min(wait * 2, LONGEST_WAIT_MS);
      timer = setTimeout(sendAll, wait);
    }
  }

  return {
    add(event: ServiceEvent) {
      if (!COLLECTOR_URL) return;
      waiting.push(JSON.stringify(event));
      if (waiting.length > MAX_WAITING) waiting.shift();
      timer ??= setTimeout(sendAll, wait);
    },
    clear() {
      waiting.length = 0;
    },
  };
}
