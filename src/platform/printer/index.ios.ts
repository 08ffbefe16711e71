import type {Printer} from './types';

// Receipt printers speak a kind of Bluetooth that iPhones keep for accessories with a licence.
const refuse = () => Promise.reject(new Error('Printers are not available'));

export const printer: Printer = {
  isAvailable: false,
  getPairedPrinters: async () => [],
  connect: refuse,
  close: async () => {},
  printBill: refuse,
  getBluetoothState: async () => 'Unknown',
  requestBluetoothOn: async () => {},
};
