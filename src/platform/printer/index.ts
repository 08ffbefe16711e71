import type {Printer} from './types';

// Until the app has a bridge to Bluetooth printers there is never one to connect to.
export const printer: Printer = {
  isAvailable: false,
  start: async () => {},
  getPairedPrinters: async () => [],
  connect: () => Promise.reject(new Error('Printers are not available')),
  close: async () => {},
  printBill: () => {},
  getBluetoothState: async () => 'Unknown',
  requestBluetoothOn: async () => {},
};
