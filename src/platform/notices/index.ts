import {Alert, Platform, ToastAndroid} from 'react-native';
import type {Notices} from './types';

export const notices: Notices = {
  show(text, {length = 'SHORT', position} = {}) {
    if (Platform.OS !== 'android') return;
    if (position) ToastAndroid.showWithGravity(text, ToastAndroid[length], ToastAndroid[position]);
    else ToastAndroid.show(text, ToastAndroid[length]);
  },
  ask: ({title, message, buttons}) => Alert.alert(title, message, buttons),
};
