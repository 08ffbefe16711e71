import type {CodePage} from './codePages';

export interface PrinterDevice {
  device_name: string;
  /** Bluetooth address. */
  inner_mac_address: string;
}

/** Thermal receipt printers over Bluetooth. */
export interface Printer {
  /** False where there is no printing at all: nothing of it is shown then. */
  isAvailable: boolean;
  /** The printers that are paired with the phone. */
  getPairedPrinters(): Promise<PrinterDevice[]>;
  /** Rejects when the printer can't be reached. */
  connect(address: string): Promise<void>;
  close(): Promise<void>;
  /** Prints a text with its commands, beeps and cuts the paper. Resolves once the printer has all of it. */
  printBill(text: string, options: {encoding: CodePage}): Promise<void>;
  getBluetoothState(): Promise<'PoweredOn' | 'PoweredOff' | 'Unknown'>;
  /** Resolves when the user has answered. */
  requestBluetoothOn(): Promise<void>;
}
