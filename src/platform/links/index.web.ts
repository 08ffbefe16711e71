import {createListeners} from '../shared/createListeners';
import {isSafeLink} from './isSafeLink';
import {isOwnLink, prefixes} from './prefixes';
import type {Links} from './types';

const listeners = createListeners<string>();

export const links: Links = {
  prefixes,
  async getLaunchLink() {
    const {pathname, search} = window.location;
    return pathname === '/' ? null : `tallimo:/${pathname}${search}`;
  },
  addListener: (listener) => listeners.add(listener),
  canOpen: async (link) => isSafeLink(link),
  async open(link) {
    if (isOwnLink(link)) {
      listeners.notify(link);
      return;
    }
    if (!isSafeLink(link)) throw new Error(`Not a link that can be opened: ${link}`);
    Object.assign(document.createElement('a'), {href: link, target: '_blank', rel: 'noopener'}).click();
  },
  async openSettings() {
    // A browser lets no page open its settings.
  },
};
