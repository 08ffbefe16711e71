import {Linking} from 'react-native';
import {createListeners} from '../shared/createListeners';
import {isSafeLink} from './isSafeLink';
import {isOwnLink, prefixes} from './prefixes';
import type {Links} from './types';

const listeners = createListeners<string>();

// An iPhone denies that it can open the app's own links, and shows those of the link host in its browser.
export const links: Links = {
  prefixes,
  getLaunchLink: () => Linking.getInitialURL(),
  addListener(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    const removeListener = listeners.add(listener);
    return () => {
      subscription.remove();
      removeListener();
    };
  },
  canOpen: async (link) => isOwnLink(link) || (isSafeLink(link) && Linking.canOpenURL(link)),
  async open(link) {
    if (isOwnLink(link)) {
      listeners.notify(link);
      return;
    }
    if (!isSafeLink(link)) throw new Error(`Not a link that can be opened: ${link}`);
    await Linking.openURL(link);
  },
  openSettings: () => Linking.openSettings(),
};
