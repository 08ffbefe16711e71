import {createEventQueue} from '../shared/createEventQueue';
import {getInstallationId} from '../shared/getInstallationId';
import type {Engagement} from './types';

const queue = createEventQueue('engagement');
let userId: string | null = null;

const logEvent: Engagement['logEvent'] = (name, parameters) => queue.add({name, parameters, userId});

export const engagement: Engagement = {
  logEvent,
  changeUser(id) {
    userId = id;
  },
  setUser: (user) => logEvent('user', {...user}),
  getInstallTrackingId: getInstallationId,
};
