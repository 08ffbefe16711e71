/*
 * Plays a printer in the browser. `printBill` makes the real bytes with `writeBill`, has
 * `readBill` turn them back into lines and posts those to the collector. `connect` has to come
 * first, as it chooses the printer whose width breaks the lines: 40 characters become 32 and 8 on
 * POS-58 but stay together on POS-80.
 */
import {buildConfiguration} from '../buildConfiguration';
import {requestJson} from '../shared/requestJson';
import {readBill} from './readBill';
import type {Printer} from './types';
import {writeBill} from './writeBill';

/** Browsers reach no Bluetooth printers. These two put their paper into the outbox of the local back end. */
const printers = [
  {device_name: 'POS-58', inner_mac_address: '02:00:00:00:00:58', width: 32},
  {device_name: 'POS-80', inner_mac_address: '02:00:00:00:00:80', width: 48},
];

let connected: (typeof printers)[number] | undefined;

export const printer: Printer = {
  isAvailable: true,
  getPairedPrinters: async () => printers,
  async connect(address) {
    // Stored before it is tested, so an unknown address also ends the connection there was.
    connected = printers.find(({inner_mac_address}) => inner_mac_address === address);
    if (!connected) throw new Error(`There is no printer ${address}`);
  },
  async close() {
    connected = undefined;
  },
  async printBill(text, {encoding}) {
    if (!connected) throw new Error('No printer is connected');
    const {device_name: to, width} = connected;
    await requestJson(`${buildConfiguration.COLLECTOR_URL}/printer`, {
      to,
      lines: readBill(writeBill(text, encoding), width),
    });
  },
  getBluetoothState: async () => 'PoweredOn',
  requestBluetoothOn: async () => {},
};
