/*
 * Drives the printer service against a mocked bridge and checks two things: the order of events in
 * `mockEvents` and the state that is left in the store. Bridge calls and analytics events go into
 * the same array, so their order relative to each other shows too. The queue of the service lives
 * on between tests, so each test waits for its jobs to finish.
 */
import {i18n} from '@/modules/core/language/i18n';
import type {Printer} from '@/platform/printer/types';
import {printerConfigStore} from './printerConfigStore';
import {connectPrinter, disconnectPrinter, getPrintersList, handleChangePrinter, print} from './printerService';

/**
 * Jest lets a lifted mock factory use outer variables only if their names start with "mock".
 */
const mockEvents: string[] = [];
const mockPrinter: jest.Mocked<Printer> = {
  isAvailable: true,
  getPairedPrinters: jest.fn(),
  connect: jest.fn(),
  close: jest.fn(),
  printBill: jest.fn(),
  getBluetoothState: jest.fn(),
  requestBluetoothOn: jest.fn(),
};
jest.mock('@/platform/printer', () => ({
  // A getter, because the factory runs during the imports, before `mockPrinter` has its value.
  get printer() {
    return mockPrinter;
  },
}));
jest.mock('@/modules/core/analytics/createAnalyticsEvent', () => ({
  createAnalyticsEvent: ({eventName}: {eventName: string}) => mockEvents.push(eventName),
}));

const kitchen = {device_name: 'Cocina', inner_mac_address: '00:11'};
const counter = {device_name: 'Caja', inner_mac_address: '00:22'};

/** A call of the bridge takes a while, so that others could come in between. */
const record = (name: string) => async (detail?: unknown) => {
  // The trim turns a call without detail into just "close".
  mockEvents.push(`${name} ${String(detail ?? '')}`.trim());
  await new Promise((resolve) => setTimeout(resolve, 5));
};

const getOutcome = () => {
  const {isPrinterConnected, errorConnect, connectLoading} = printerConfigStore.getState();
  return {isPrinterConnected, errorConnect, connectLoading};
};

// Each test starts with `kitchen` chosen, an empty record and calls that succeed.
beforeEach(async () => {
  await i18n.changeLanguage('es');
  // Emptied in place, since the mocks push into this very array.
  mockEvents.length = 0;
  // `true` replaces the whole state, so nothing that a test has set remains; the initial state
  // brings the setters along.
  printerConfigStore.setState({...printerConfigStore.getInitialState(), selectedPrinter: kitchen}, true);
  mockPrinter.connect.mockImplementation(record('connect'));
  mockPrinter.close.mockImplementation(record('close'));
  mockPrinter.printBill.mockImplementation(record('print'));
});

it('prints one receipt after the other', async () => {
  // All three start at once. If they did not queue, their events would mix during the 5 ms that
  // each call takes.
  await Promise.all([print('first'), print('second'), disconnectPrinter()]);
  const [one, two] = ['first', 'second'].map((text) => [
    'close',
    'connect 00:11',
    `print ${text}`,
    'app_print_completed',
  ]);
  // Each print closes the old connection before it connects; the last "close" is from
  // `disconnectPrinter`.
  expect(mockEvents).toEqual([...one!, ...two!, 'close']);
});

it.each([
  {language: 'es', encoding: 'CP437'},
  {language: 'pt', encoding: 'CP860'},
])('prints in the letters of $language', async ({language, encoding}) => {
  await i18n.changeLanguage(language);
  // ₲ and € have a letter to replace them. ₡ has none and $ is outside the replaced range, so both
  // stay.
  await print('₲ 5 y € 3, ₡ 2 o $ 1');
  expect(mockPrinter.printBill).toHaveBeenLastCalledWith('G 5 y E 3, ₡ 2 o $ 1', {encoding});
});

it('sends nothing to a printer that is off, and goes on with the next one', async () => {
  // The rejection takes the place of the recording mock for one call, so this attempt leaves no
  // "connect" in the record.
  mockPrinter.connect.mockRejectedValueOnce(new Error('off'));
  printerConfigStore.setState({isPrinterConnected: true});
  await print('lost');
  expect(mockEvents).toEqual(['close']);
  // A failed connection sets `errorConnect` but leaves `isPrinterConnected` as it was, here true.
  expect(getOutcome()).toEqual({isPrinterConnected: true, errorConnect: true, connectLoading: false});

  await print('next');
  expect(getOutcome()).toEqual({isPrinterConnected: true, errorConnect: false, connectLoading: false});
});

it('says so when the printer breaks off or none is chosen', async () => {
  // The connection succeeds and only the sending fails, so the error must come from the print
  // step.
  mockPrinter.printBill.mockRejectedValueOnce(new Error('gone'));
  await print('half');
  expect(getOutcome().errorConnect).toBe(true);
  expect(mockEvents).not.toContain('app_print_completed');

  printerConfigStore.setState({selectedPrinter: undefined, errorConnect: false});
  mockEvents.length = 0;
  await print('none');
  expect(getOutcome().errorConnect).toBe(true);
  // The old connection is closed even when no printer is chosen, but nothing is connected after
  // that.
  expect(mockEvents).toEqual(['close']);
});

it('gives up on a printer that never answers', async () => {
  jest.useFakeTimers();
  // A promise that never settles; only the time limit of the service can end this attempt.
  mockPrinter.connect.mockReturnValueOnce(new Promise(() => {}));
  const connecting = connectPrinter(kitchen);
  // The flag is set before the job waits its turn, so it already shows without an await.
  expect(getOutcome().connectLoading).toBe(true);
  // Well past the 20 seconds that a connection may take.
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect(await connecting).toEqual({success: false, error: true});
  expect(getOutcome()).toEqual({isPrinterConnected: false, errorConnect: true, connectLoading: false});
});

it('leaves the old printer for another one', async () => {
  await connectPrinter(kitchen);
  await handleChangePrinter(counter);
  // Choosing another printer only closes the old connection; `counter` is not connected until
  // something asks for it.
  expect(mockEvents).toEqual(['connect 00:11', 'close']);
  expect(printerConfigStore.getState()).toMatchObject({selectedPrinter: counter, isPrinterConnected: false});
});

it('keeps the known printers when it finds none', async () => {
  // The second search finds nothing and must not overwrite the list of the first.
  mockPrinter.getPairedPrinters.mockResolvedValueOnce([kitchen]).mockResolvedValueOnce([]);
  await getPrintersList();
  await getPrintersList();
  expect(printerConfigStore.getState().printers).toEqual([kitchen]);
});
