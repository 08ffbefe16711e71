import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {i18n} from '@/modules/core/language/i18n';
import {EventNames} from '@/modules/core/tables/eventNames';
import {printer} from '@/platform/printer';
import type {PrinterDevice} from '@/platform/printer/types';
import {inTime} from '@/platform/shared/inTime';
import {convertCurrencySymbol} from './convertCurrencySymbol';
import {EPrinterEncoding, printerConfigStore} from './printerConfigStore';

const LONGEST_CONNECTION = 20_000;
/** A printer without paper takes nothing in and says nothing. */
const LONGEST_PRINT = 30_000;

const {getState} = printerConfigStore;

let lastJob: Promise<unknown> = Promise.resolve();

/** There is one connection, so whatever uses it waits until the one before is through. */
function inTurn<Result>(job: () => Promise<Result>) {
  const result = lastJob.then(job);
  lastJob = result.catch(() => {});
  return result;
}

/** Puts the printers that are paired with the phone into the store. */
export async function getPrintersList() {
  const printers = await printer.getPairedPrinters();
  if (printers.length > 0) getState().setPrinters(printers);
}

async function connect({inner_mac_address}: PrinterDevice) {
  const {setIsPrinterConnected, setErrorConnect} = getState();
  try {
    await inTime(printer.connect(inner_mac_address), LONGEST_CONNECTION);
    setIsPrinterConnected(true);
    setErrorConnect(false);
    return {success: true, error: false};
  } catch {
    setErrorConnect(true);
    return {success: false, error: true};
  }
}

export async function connectPrinter(device: PrinterDevice) {
  getState().setConnectLoading(true);
  const result = await inTurn(() => connect(device));
  getState().setConnectLoading(false);
  return result;
}

export const disconnectPrinter = () =>
  inTurn(async () => {
    try {
      await printer.close();
      getState().setIsPrinterConnected(false);
    } catch {
      // It counts as connected until it closes.
    }
  });

export function handleChangePrinter(device: PrinterDevice) {
  getState().setSelectedPrinter(device);
  return disconnectPrinter();
}

/** Resolves once the printer has the text or has failed; the store then says which. */
export const print = (text: string) =>
  inTurn(async () => {
    const {selectedPrinter, setErrorConnect} = getState();
    // A printer that was switched off meanwhile is noticed only by connecting anew.
    await printer.close().catch(() => {});
    if (!selectedPrinter) return setErrorConnect(true);
    if (!(await connect(selectedPrinter)).success) return;
    const encoding = i18n.language === 'pt' ? EPrinterEncoding.PORTUGUESE : EPrinterEncoding.SPANISH;
    try {
      await inTime(printer.printBill(convertCurrencySymbol(text), {encoding}), LONGEST_PRINT);
      createAnalyticsEvent({eventName: EventNames.appPrintCompleted});
    } catch {
      setErrorConnect(true);
    }
  });
