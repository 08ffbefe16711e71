import {applicationId, nativeApplicationVersion} from 'expo-application';
import {getCalendars, getLocales} from 'expo-localization';
import {Dimensions, Platform} from 'react-native';
import type {Device} from './types';

export const device: Device = {
  platformName: Platform.OS === 'ios' ? 'ios' : 'android',
  isApple: Platform.OS === 'ios',
  appVersion: nativeApplicationVersion ?? '',
  bundleId: applicationId ?? '',
  regionCode: () => getLocales()[0]?.regionCode ?? '',
  localeIdentifier: () => getLocales()[0]?.languageTag ?? '',
  preferredLanguages: () => getLocales().map(({languageTag}) => languageTag),
  timeZone: () => getCalendars()[0]?.timeZone ?? 'UTC',
  windowSize() {
    const {width, height} = Dimensions.get('window');
    return {width, height};
  },
};
