import {createListeners} from '../shared/createListeners';
import {isOwnLink, prefixes} from './prefixes';
import type {Links} from './types';

const listeners = createListeners<string>();

/** Scripts and data written as an address would run with the rights of the app's own page; an empty one is that page. */
function isSafe(link: string) {
  try {
    return !['javascript:', 'data:', 'vbscript:'].includes(new URL(link).protocol);
  } catch {
    return false;
  }
}

export const links: Links = {
  prefixes,
  async getLaunchLink() {
    const {pathname, search} = window.location;
    return pathname === '/' ? null : `tallimo:/${pathname}${search}`;
  },
  addListener: (listener) => listeners.add(listener),
  canOpen: async (link) => isSafe(link),
  async open(link) {
    if (isOwnLink(link)) {
      listeners.notify(link);
      return;
    }
    if (!isSafe(link)) throw new Error(`Not a link that can be opened: ${link}`);
    Object.assign(document.createElement('a'), {href: link, target: '_blank', rel: 'noopener'}).click();
  },
  async openSettings() {
    // A browser lets no page open its settings.
  },
};
