import {sentTo, startBackEnd} from '@/modules/Auth/testing/backEnd';
import '@/modules/core/language/addSignedInTexts';
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit/theme';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useToastStore} from '@/modules/core/toast/useToast';
import {DeleteTransaction} from './DeleteTransaction';

jest.mock('@/platform/buildConfiguration', () => ({buildConfiguration: {CORE_API_URL: '/core'}}));
jest.mock('@/platform/identity', () => ({identity: {currentAccount: () => null, onAccountChange: () => {}}}));
jest.mock('@/platform/random', () => ({random: {uuid: () => 'key'}}));
jest.mock('react-native-safe-area-context', () => ({useSafeAreaInsets: () => ({bottom: 0})}));

const navigation = {goBack: jest.fn(), pop: jest.fn()};
const queryClient = new QueryClient({defaultOptions: {mutations: {gcTime: Infinity}}});

function openSheet(isPayment: boolean) {
  const props = {route: {params: {transactionId: '7', isPayment}}, navigation};
  render(
    <QueryClientProvider client={queryClient}>
      <DeleteTransaction {...(props as unknown as ScreenProps<'DeleteTransaction'>)} />
    </QueryClientProvider>,
    {wrapper: ThemeProvider},
  );
  fireEvent.press(screen.getByRole('button', {name: 'Sí, eliminar'}));
}

const expectToast = (title: RegExp) => waitFor(() => expect(useToastStore.getState().toast.title).toMatch(title));

beforeEach(() => jest.clearAllMocks());
afterEach(() => useToastStore.getState().hideToast());

it.each([
  {isPayment: false, address: 'DELETE /core/transactions/7'},
  {isPayment: true, address: 'DELETE /core/payments/7'},
])('sends $address once and leaves the detail with the sheet', async ({isPayment, address}) => {
  startBackEnd({[address]: [{}]});
  openSheet(isPayment);
  fireEvent.press(screen.getByRole('button', {name: 'Sí, eliminar'}));

  await waitFor(() => expect(navigation.pop).toHaveBeenCalledWith(2));
  expect(sentTo(address)).toHaveLength(1);
  await expectToast(/^Transacción eliminada/);
});

it('stays open after a failure', async () => {
  startBackEnd({'DELETE /core/transactions/7': [{status: 403}]});
  openSheet(false);

  await expectToast(/^Ocurrió un error al eliminar/);
  expect(navigation.pop).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', {name: 'Cancelar'}));
  expect(navigation.goBack).toHaveBeenCalled();
});
