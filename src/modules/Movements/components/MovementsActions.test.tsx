import {renderMovements} from '@/modules/Movements/testing/renderMovements';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {transactionStore} from '@/modules/Transactions/stores/transactionStore';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {MovementsActions} from './MovementsActions';

const mockNavigation = {navigate: jest.fn()};
let mockPermissions: string[];
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => mockNavigation,
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/modules/core/session/SessionContext', () => ({
  useStartingSession: () => ({permissions: mockPermissions}),
}));

const show = async (origin?: 'DEBT', connection?: {isConnected: boolean}) => {
  renderMovements(<MovementsActions origin={origin} />, connection);
  await act(() => new Promise((settled) => setTimeout(settled)));
};

beforeEach(async () => {
  mockPermissions = ['CREATE_SALES_AND_SPENCES'];
  mockNavigation.navigate.mockClear();
  await keyValueStorage.removeItem('balanceModal');
});

it.each([
  {origin: undefined, sale: 'BALANCE', tabId: 1},
  {origin: 'DEBT' as const, sale: 'DEBT', tabId: 2},
])('starts a sale and a new expense from $sale', async ({origin, sale, tabId}) => {
  await show(origin);
  fireEvent.press(screen.getByText('Nueva venta'));
  expect(mockNavigation.navigate).toHaveBeenLastCalledWith('NewSaleBottomSheet', {
    origin: sale,
    redirectClosePath: 'Balance',
  });

  transactionStore.getState().setContact({id: 'marta'} as never);
  fireEvent.press(screen.getByText('Nuevo gasto'));
  expect(mockNavigation.navigate).toHaveBeenLastCalledWith('TransactionNewExpense', {tabId});
  expect(transactionStore.getState().contact).toBeUndefined();
});

it('opens the next sale on credit above the debts alone', async () => {
  await keyValueStorage.setItem('newSaleModal', '{"openModal":true}');
  await show();
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
  await show('DEBT');
  expect(mockNavigation.navigate).toHaveBeenCalledTimes(1);
});

it.each([
  {who: 'a seller', permissions: ['CREATE_SALES_AND_SPENCES'], isConnected: true, opened: 1},
  {who: 'a seller without connection', permissions: ['CREATE_SALES_AND_SPENCES'], isConnected: false, opened: 0},
  {who: 'somebody who may not sell', permissions: [], isConnected: true, opened: 0},
])('opens the next sale that the terminal asked for $opened times for $who', async (row) => {
  mockPermissions = row.permissions;
  await keyValueStorage.setItem('balanceModal', '{"openModal":true}');
  await show(undefined, row);
  screen.unmount();
  await show(undefined, row);
  expect(mockNavigation.navigate).toHaveBeenCalledTimes(row.opened);
});
