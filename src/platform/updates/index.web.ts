import {inTime} from '../shared/inTime';
import type {Updates} from './types';

// A browser loads the newest script with the page.
export const updates: Updates = {
  getRunningUpdate: async () => null,
  async canStillArrive(error) {
    // Expo's loader notes the address of what it couldn't fetch.
    const {request: address} = error as {request?: string};
    if (!address) return false;
    const answer = await inTime(fetch(address, {method: 'HEAD', cache: 'no-store'}), 5000).catch(() => undefined);
    if (!answer || answer.status >= 500) return true;
    // Some hosts answer with the page in place of a missing file.
    return answer.ok && Boolean(answer.headers.get('Content-Type')?.includes('javascript'));
  },
  async restart() {
    // Over a dead line the browser's error page would take the app's place.
    await fetch(window.location.origin, {method: 'HEAD', cache: 'no-store'});
    window.location.reload();
  },
  wrapRoot: () => (Root) => Root,
};
