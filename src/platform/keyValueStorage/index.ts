import AsyncStorage from '@react-native-async-storage/async-storage';
import {isKeptByPlatform} from './isKeptByPlatform';
import type {KeyValueStorage} from './types';

export const keyValueStorage: KeyValueStorage = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
  async clear() {
    const keys = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(keys.filter((key) => !isKeptByPlatform(key)));
  },
};
