import {createEventQueue} from '../shared/createEventQueue';
import type {Attribution} from './types';

const queue = createEventQueue('attribution');
let userId: string | null = null;
let isStopped = false;

const logEvent: Attribution['logEvent'] = (name, parameters) => {
  if (!isStopped) queue.add({name, parameters, userId});
};

export const attribution: Attribution = {
  start(options) {
    userId = options.userId ?? null;
    logEvent('session_start', {adNetworkAttribution: options.adNetworkAttribution ?? false});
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
