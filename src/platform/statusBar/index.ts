import {Platform, StatusBar as NativeStatusBar} from 'react-native';
import type {StatusBar} from './types';

export const statusBar: StatusBar = {
  set({backgroundColor, content}) {
    NativeStatusBar.setBarStyle(`${content}-content`);
    if (Platform.OS === 'android') NativeStatusBar.setBackgroundColor(backgroundColor);
  },
};
