import {Platform} from 'react-native';

/** Which kind of phone the app runs on; in a browser neither. */
export const isIOS = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';
