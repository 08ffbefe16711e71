import {openShop, renderInApp, type Shop} from '@/testing/renderInApp';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {PrimaryButton} from 'native-ui-kit';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import type {Transaction} from '@/modules/Transactions/types';
import {printer} from '@/platform/printer';
import {printerConfigStore} from './printerConfigStore';
import {usePrintReceipt} from './usePrintReceipt';

const kitchen = {device_name: 'Cocina', inner_mac_address: '00:11'};
const load = jest.fn(() => ({transaction: {transactionCount: 57, value: 900} as Transaction}));

function PrintButton() {
  const {printReceipt, isPrinting} = usePrintReceipt();
  return <PrimaryButton text={isPrinting ? 'Imprimiendo' : 'Imprimir'} onPress={() => printReceipt(load)} />;
}

let shop: Shop;
beforeAll(async () => {
  shop = await openShop({name: 'Tienda Sol'});
});

beforeEach(async () => {
  jest.restoreAllMocks();
  load.mockClear();
  printerConfigStore.setState({...printerConfigStore.getInitialState(), selectedPrinter: kitchen}, true);
  jest.spyOn(printer, 'connect').mockResolvedValue();
  jest.spyOn(printer, 'printBill').mockResolvedValue();
  await renderInApp(<PrintButton />, {shop});
});

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', {name})));
const getRoute = () => navigationRef.getCurrentRoute()?.name;

it('leads to the settings while no printer is connected', async () => {
  await press('Imprimir');
  expect(getRoute()).toBe('PrinterConfigModal');
  expect(load).not.toHaveBeenCalled();
  fireEvent.press(await screen.findByRole('button', {name: 'Configurar impresora'}));
  await waitFor(() => expect(getRoute()).toBe('Printer'));
});

it('prints once, however often it is pressed meanwhile', async () => {
  let finish = () => {};
  jest.mocked(printer.printBill).mockReturnValue(new Promise((resolve) => (finish = resolve)));
  act(() => printerConfigStore.setState({isPrinterConnected: true}));
  await press('Imprimir');
  await press('Imprimiendo');
  await act(async () => finish());

  expect(printer.printBill).toHaveBeenCalledTimes(1);
  const [text] = jest.mocked(printer.printBill).mock.lastCall!;
  for (const part of ['Tienda Sol', 'Venta No.57', 'Vendedor: Ana Ruiz', '$900']) expect(text).toContain(part);
  expect(screen.getByRole('button', {name: 'Imprimir'})).toBeVisible();
});

it('offers to connect again after a failed print', async () => {
  jest.mocked(printer.printBill).mockRejectedValueOnce(new Error('no paper'));
  act(() => printerConfigStore.setState({isPrinterConnected: true}));
  await press('Imprimir');
  await waitFor(() => expect(printerConfigStore.getState().isPrinterConnected).toBe(false));

  await press('Imprimir');
  await screen.findByText(/Se desconectó tu impresora "Cocina"/);
  await press('Conectar');
  await waitFor(() => expect(getRoute()).not.toBe('PrinterConfigModal'));
  await press('Imprimir');
  expect(printer.printBill).toHaveBeenCalledTimes(2);
});
