import {createEventQueue} from '../shared/createEventQueue';
import type {AppAnalytics} from './types';

const queue = createEventQueue('app-analytics');
let userId: string | null = null;

const logEvent: AppAnalytics['logEvent'] = (name, parameters) => queue.add({name, parameters, userId});

export const appAnalytics: AppAnalytics = {
  logEvent,
  logSignUp: (parameters) => logEvent('sign_up', parameters),
  logLogin: (parameters) => logEvent('login', parameters),
  logScreenView: ({name, className}) => logEvent('screen_view', {screen_name: name, screen_class: className}),
  setUserId(id) {
    userId = id;
  },
  setUserProperties: (properties) => logEvent('user_properties', properties),
};
