/*
 * Reads the position once with balanced accuracy and passes on only the two coordinates.
 */
import {Accuracy, getCurrentPositionAsync} from 'expo-location';
import type {Position} from './types';

export const position: Position = {
  async getCurrent() {
    const {coords} = await getCurrentPositionAsync({accuracy: Accuracy.Balanced});
    return {latitude: coords.latitude, longitude: coords.longitude};
  },
};
