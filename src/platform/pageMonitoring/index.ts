import type {PageMonitoring} from './types';

export const pageMonitoring: PageMonitoring = {
  // Pages aren't monitored, so every message is for the app.
  takeMessage: () => false,
};
