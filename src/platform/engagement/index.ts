import {createEventQueue} from '../shared/createEventQueue';
import {getInstallationId} from '../shared/getInstallationId';
import type {Engagement} from './types';

const queue = createEventQueue('engagement');
let userId: string | null = null;

const logEvent: Engagement['logEvent'] = (name, parameters) => queue.add({name, parameters, userId});

export const engagement: Engagement = {
  logEvent,
  reportInAppMessage(message) {
    for (const action of ['click', 'impression', 'button_0_click']) logEvent(`in_app_message_${action}`, {message});
  },
  changeUser(id) {
    userId = id;
  },
  setUser: (user) => logEvent('user', {...user}),
  getInstallTrackingId: getInstallationId,
};
