import {Linking} from 'react-native';
import {prefixes} from './prefixes';
import type {Links} from './types';

export const links: Links = {
  prefixes,
  getLaunchLink: () => Linking.getInitialURL(),
  addListener(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (link) => Linking.canOpenURL(link),
  async open(link) {
    await Linking.openURL(link);
  },
  openSettings: () => Linking.openSettings(),
};
