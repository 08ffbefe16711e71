import {keyValueStorage} from '../keyValueStorage';
import {random} from '../random';
import {createEventQueue} from '../shared/createEventQueue';
import type {Engagement} from './types';

const INSTALLATION_KEY = 'platform:installation';

const queue = createEventQueue('engagement');
let userId: string | null = null;

const logEvent: Engagement['logEvent'] = (name, parameters) => queue.add({name, parameters, userId});

export const engagement: Engagement = {
  logEvent,
  changeUser(id) {
    userId = id;
  },
  setUser: (user) => logEvent('user', {...user}),
  async getInstallTrackingId() {
    const stored = await keyValueStorage.getItem(INSTALLATION_KEY);
    if (stored) return stored;
    const id = random.uuid();
    await keyValueStorage.setItem(INSTALLATION_KEY, id);
    return id;
  },
};
