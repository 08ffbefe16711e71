import Constants from 'expo-constants';
import {buildConfiguration} from '../buildConfiguration';
import type {Device} from './types';

export const device: Device = {
  platformName: 'web',
  isApple: /iPhone|iPad|Macintosh/.test(navigator.userAgent),
  appVersion: Constants.expoConfig?.version ?? '',
  bundleId: buildConfiguration.ANDROID_PACKAGE,
  regionCode: () => new Intl.Locale(navigator.language).region ?? '',
  localeIdentifier: () => navigator.language,
  preferredLanguages: () => [...navigator.languages],
  timeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  windowSize() {
    const {clientWidth, clientHeight} = document.documentElement;
    return {width: clientWidth, height: clientHeight};
  },
};
