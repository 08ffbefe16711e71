import type {Updates} from './types';

// A browser loads the newest script with the page.
export const updates: Updates = {
  getRunningUpdate: async () => null,
  restart: async () => window.location.reload(),
  wrapRoot: () => (Root) => Root,
};
