import type {Position} from './types';

export const position: Position = {
  getCurrent: () =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        ({coords}) => resolve({latitude: coords.latitude, longitude: coords.longitude}),
        reject,
      );
    }),
};
