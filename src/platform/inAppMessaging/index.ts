import type {InAppMessaging} from './types';

export const inAppMessaging: InAppMessaging = {
  async setSuppressed() {
    // No service of ours shows such messages yet, so there are none to hold back.
  },
};
