import {Linking} from 'react-native';
import {createListeners} from '../shared/createListeners';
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
  canOpen: async (link) => isOwnLink(link) || Linking.canOpenURL(link),
  async open(link) {
    if (isOwnLink(link)) listeners.notify(link);
    else await Linking.openURL(link);
  },
  openSettings: () => Linking.openSettings(),
};
