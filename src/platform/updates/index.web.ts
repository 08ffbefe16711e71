import type {Updates} from './types';

// A browser loads the newest script with the page.
export const updates: Updates = {
  getRunningUpdate: async () => null,
  async restart() {
    // Over a dead line the browser's error page would take the app's place.
    await fetch(window.location.origin, {method: 'HEAD', cache: 'no-store'});
    window.location.reload();
  },
  wrapRoot: () => (Root) => Root,
};
