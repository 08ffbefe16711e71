import type {Connectivity} from './types';

export const connectivity: Connectivity = {
  isConnected: () => navigator.onLine,
  fetch: async () => navigator.onLine,
  addListener(listener) {
    const report = () => listener(navigator.onLine);
    report();
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    return () => {
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
