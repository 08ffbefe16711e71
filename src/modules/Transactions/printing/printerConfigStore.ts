import {createStore, useStore} from 'zustand';
import {useShallow} from 'zustand/react/shallow';
import type {PrinterDevice} from '@/platform/printer/types';

/** The width of the paper, as the user reads it. */
export const EPrinterSize = {FIFTYEIGHT: '58 mm', EIGHTY: '80 mm'} as const;
export type EPrinterSize = (typeof EPrinterSize)[keyof typeof EPrinterSize];

/** The code pages that receipts are printed in. */
export const EPrinterEncoding = {SPANISH: 'CP437', PORTUGUESE: 'CP860', TEST: 'ISO-8859-1'} as const;

interface PrinterConfig {
  printers: PrinterDevice[];
  selectedPrinter?: PrinterDevice;
  selectedPaperSize: EPrinterSize;
  connectLoading: boolean;
  /** The last connection or print failed. */
  errorConnect: boolean;
  /** The last connection succeeded. The printer may have been switched off since. */
  isPrinterConnected: boolean;
  setPrinters(printers: PrinterDevice[]): void;
  setSelectedPrinter(selectedPrinter: PrinterDevice): void;
  setSelectedPaperSize(selectedPaperSize: EPrinterSize): void;
  setConnectLoading(connectLoading: boolean): void;
  setErrorConnect(errorConnect: boolean): void;
  setIsPrinterConnected(isPrinterConnected: boolean): void;
}

/** The phone's printer, for as long as the app runs. */
export const printerConfigStore = createStore<PrinterConfig>((set) => ({
  printers: [],
  selectedPaperSize: EPrinterSize.FIFTYEIGHT,
  connectLoading: false,
  errorConnect: false,
  isPrinterConnected: false,
  setPrinters: (printers) => set({printers}),
  setSelectedPrinter: (selectedPrinter) => set({selectedPrinter}),
  setSelectedPaperSize: (selectedPaperSize) => set({selectedPaperSize}),
  setConnectLoading: (connectLoading) => set({connectLoading}),
  setErrorConnect: (errorConnect) => set({errorConnect}),
  setIsPrinterConnected: (isPrinterConnected) => set({isPrinterConnected}),
}));

export const usePrinterConfigStore = <Picked>(pick: (config: PrinterConfig) => Picked) =>
  useStore(printerConfigStore, useShallow(pick));
