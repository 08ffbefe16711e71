import type {SmsReader} from './types';

// The keyboard offers the code of a received message by itself; reading it needs Google's own service.
export const smsReader: SmsReader = {
  isAvailable: false,
  getAppHashes: async () => [],
  start: async () => {},
  addListener: () => () => {},
};
