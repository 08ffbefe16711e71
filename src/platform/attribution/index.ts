import {buildConfiguration} from '../buildConfiguration';
import {createEventQueue} from '../shared/createEventQueue';
import {requestJson} from '../shared/requestJson';
import {sendInTurn} from '../shared/sendInTurn';
import type {Attribution} from './types';

const {COLLECTOR_URL} = buildConfiguration;

/** The first screen goes first. */
const START_DELAY = 3_000;

const queue = createEventQueue('attribution');
let userId: string | null = null;
let isStopped = false;

const logEvent: Attribution['logEvent'] = (name, parameters) => {
  if (!isStopped) queue.add({name, parameters, userId});
};

export const attribution: Attribution = {
  async start({adNetworkAttribution = false, onLink, productId, ...options}) {
    userId = options.userId ?? null;
    if (!COLLECTOR_URL) return;

    await new Promise((resolve) => setTimeout(resolve, START_DELAY));
    const opening = {name: 'session_start', parameters: {adNetworkAttribution, productId}, userId};
    try {
      // Where a link brought somebody to the app, the service answers with it.
      const answer = await sendInTurn((signal) =>
        requestJson<{deeplink?: string} | undefined>(`${COLLECTOR_URL}/attribution`, opening, signal),
      );
      if (answer?.deeplink && !isStopped) onLink?.({deeplink: answer.deeplink});
    } catch {
      if (!isStopped) queue.add(opening);
    }
  },
  logEvent,
  setUserId(id) {
    userId = id;
  },
  clearUserId() {
    userId = null;
  },
  logRevenue: ({name = 'revenue', ...revenue}) => logEvent(name, revenue),
  setUninstallToken: (token) => logEvent('uninstall_token', {token}),
  stopAllTracking() {
    isStopped = true;
    queue.clear();
  },
};
