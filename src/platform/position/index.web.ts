import type {Position} from './types';

/** Asking for the permission has read the position already, which can take a browser many seconds. */
const FRESH = 60_000;

export const position: Position = {
  getCurrent: () =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        ({coords}) => resolve({latitude: coords.latitude, longitude: coords.longitude}),
        reject,
        {maximumAge: FRESH},
      );
    }),
};
