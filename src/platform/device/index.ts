import {applicationId, nativeApplicationVersion} from 'expo-application';
import {getCalendars, getLocales} from 'expo-localization';
import {Dimensions, Platform} from 'react-native';
import {initialWindowMetrics} from 'react-native-safe-area-context';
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
  safeAreaInsets: initialWindowMetrics?.insets ?? {top: 0, right: 0, bottom: 0, left: 0},
};
