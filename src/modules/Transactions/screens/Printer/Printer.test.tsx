/*
 * Drives the printer screen through its buttons, with the platform's permission and printer calls
 * replaced by spies. Each test starts from a granted permission, Bluetooth switched on and one
 * paired printer, and then overrides only what its case needs. The shop is opened once and shared,
 * while the spies and the printer store are reset before each test.
 */
import {openShop, renderInApp, type Shop} from '@/testing/renderInApp';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {printerConfigStore} from '@/modules/Transactions/printing/printerConfigStore';
import {appState} from '@/platform/appState';
import {permissions} from '@/platform/permissions';
import {printer} from '@/platform/printer';

const kitchen = {device_name: 'Cocina', inner_mac_address: '00:11'};
const counter = {device_name: 'Caja', inner_mac_address: '00:22'};

let shop: Shop;
beforeAll(async () => {
  shop = await openShop({name: 'Tienda Ñandú'});
});

beforeEach(() => {
  // Has to come before the spies below, since it would otherwise undo them.
  jest.restoreAllMocks();
  // The store outlives a test. Without the reset, the printer chosen in the first test would still
  // label the button "Caja", and the next one would not find "Seleccionar impresora". The second
  // argument replaces the whole state instead of merging into it.
  printerConfigStore.setState(printerConfigStore.getInitialState(), true);
  jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  jest.spyOn(printer, 'getBluetoothState').mockResolvedValue('PoweredOn');
  jest.spyOn(printer, 'getPairedPrinters').mockResolvedValue([kitchen]);
  jest.spyOn(printer, 'connect').mockResolvedValue();
  jest.spyOn(printer, 'printBill').mockResolvedValue();
});

/**
 * The async act lets the promises started by a press settle before the test goes on.
 */
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', {name}));
  });

it('connects a printer that was paired a moment ago, and tries it out', async () => {
  await renderInApp('Printer', undefined, {shop});
  await press('Seleccionar impresora');
  await act(async () => fireEvent.press(screen.getByTestId('close-icon')));

  // The second printer turns up only after the list was opened and closed once, so the test fails
  // if the screen keeps its first list.
  jest.mocked(printer.getPairedPrinters).mockResolvedValue([kitchen, counter]);
  await press('Seleccionar impresora');
  await act(async () => fireEvent.press(screen.getByRole('radio', {name: 'Caja'})));
  await press('Conectar');
  expect(printer.connect).toHaveBeenLastCalledWith('00:22');
  expect(await screen.findByText('Conexión exitosa')).toBeVisible();

  // The print stays pending until finish is called, so the second press falls into a running print
  // and must be ignored.
  let finish = () => {};
  jest.mocked(printer.printBill).mockReturnValue(new Promise((resolve) => (finish = resolve)));
  await press('Imprimir prueba');
  await press('Imprimir prueba');
  await act(async () => finish());
  expect(printer.printBill).toHaveBeenCalledTimes(1);
  // The call count was checked just above, so there is a last call to read.
  const [text] = jest.mocked(printer.printBill).mock.lastCall!;
  expect(text).toContain('TOTAL                   $154.100\n');
});

it('asks for Bluetooth to be switched on first', async () => {
  jest.mocked(printer.getBluetoothState).mockResolvedValue('PoweredOff');
  // Has to be set before rendering, because the hook picks the function off the printer object as
  // it renders.
  const switchOn = jest.spyOn(printer, 'requestBluetoothOn').mockResolvedValue();
  await renderInApp('Printer', undefined, {shop});
  await press('Seleccionar impresora');
  // With Bluetooth off, the paired printers must not even be read.
  expect(printer.getPairedPrinters).not.toHaveBeenCalled();
  await press('Entiendo');
  expect(switchOn).toHaveBeenCalledTimes(1);
});

it('asks for the permission once, and sees when it is given in the settings', async () => {
  // Catches the listeners the app registers, so that comeBack can play the return from the phone's
  // settings.
  const listeners: Parameters<typeof appState.addListener>[0][] = [];
  jest.spyOn(appState, 'addListener').mockImplementation((listener) => {
    listeners.push(listener);
    return () => {};
  });
  const comeBack = () => act(async () => listeners.forEach((listener) => listener('active')));
  jest.mocked(permissions.check).mockResolvedValue('denied');
  const request = jest.spyOn(permissions, 'request').mockResolvedValue('denied');

  await renderInApp('Printer', undefined, {shop});
  // The second check still finds "denied", but the screen has asked already and must not ask
  // again.
  await comeBack();
  expect(request).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', {name: 'Habilitar permisos'})).toBeVisible();

  jest.mocked(permissions.check).mockResolvedValue('granted');
  await comeBack();
  expect(screen.getByRole('button', {name: 'Seleccionar impresora'})).toBeVisible();
});
