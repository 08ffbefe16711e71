/*
 * Passes printing on to the native module `ReceiptPrinter`, which a build may lack. What can't
 * work without it goes through `requireBridge` and rejects with a clear message; `close` and
 * `getBluetoothState` simply do without.
 */
import {requireOptionalNativeModule} from 'expo';
import type {Printer, PrinterDevice} from './types';
import {writeBill} from './writeBill';

interface ReceiptPrinter {
  getPairedPrinters(): Promise<PrinterDevice[]>;
  connect(address: string): Promise<void>;
  /** Resolves once the printer has taken everything in. */
  send(bytes: Uint8Array): Promise<void>;
  close(): Promise<void>;
  isBluetoothOn(): Promise<boolean>;
  requestBluetoothOn(): Promise<void>;
}

const bridge = requireOptionalNativeModule<ReceiptPrinter>('ReceiptPrinter');

function requireBridge() {
  if (!bridge) throw new Error('This build of the app has no bridge to printers');
  return bridge;
}

export const printer: Printer = {
  isAvailable: Boolean(bridge),
  // Being async turns the throw of `requireBridge` into a rejection, so callers have one kind of
  // failure to handle.
  getPairedPrinters: async () => requireBridge().getPairedPrinters(),
  connect: async (address) => requireBridge().connect(address),
  close: async () => bridge?.close(),
  printBill: async (text, {encoding}) => requireBridge().send(writeBill(text, encoding)),
  async getBluetoothState() {
    // A missing module and a failed call both give undefined, which must stay apart from false:
    // that would mean "PoweredOff".
    const isOn = await bridge?.isBluetoothOn().catch(() => undefined);
    if (isOn === undefined) return 'Unknown';
    return isOn ? 'PoweredOn' : 'PoweredOff';
  },
  requestBluetoothOn: async () => requireBridge().requestBluetoothOn(),
};
