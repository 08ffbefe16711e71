export interface PrinterDevice {
  device_name: string;
  /** Bluetooth address. */
  inner_mac_address: string;
}

/** Thermal receipt printers over Bluetooth. Android only. */
export interface Printer {
  isAvailable: boolean;
  start(): Promise<void>;
  /** The printers that are paired with the phone. */
  getPairedPrinters(): Promise<PrinterDevice[]>;
  connect(address: string): Promise<void>;
  close(): Promise<void>;
  /** Prints a receipt and cuts the paper; `encoding` is a code page such as "CP437". Nothing comes back. */
  printBill(text: string, options: {encoding: string}): void;
  getBluetoothState(): Promise<'PoweredOn' | 'PoweredOff' | 'Unknown'>;
  requestBluetoothOn(): Promise<void>;
}
