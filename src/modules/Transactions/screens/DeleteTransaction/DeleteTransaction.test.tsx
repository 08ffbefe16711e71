import {openStore, server} from '@/modules/Transactions/testing/localBackend';
import '@/modules/core/language/addSignedInTexts';
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit/theme';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useToastStore} from '@/modules/core/toast/useToast';
import {DeleteTransaction} from './DeleteTransaction';

jest.mock('@/platform/buildConfiguration', () => ({
  buildConfiguration: {CORE_API_URL: '/core', API_SECRET_KEY: 'app-key'},
}));
jest.mock('@/platform/identity', () => ({
  identity: {currentAccount: () => ({uid: 'me'}), onAccountChange: () => {}, getToken: () => mockToken},
}));
jest.mock('@/platform/protectedStorage', () => ({protectedStorage: {get: async () => null, set: async () => {}}}));
jest.mock('@/platform/random', () => ({random: {uuid: () => crypto.randomUUID()}}));

let mockToken = '';
let shop: Awaited<ReturnType<typeof openStore>>;
let debtId: string;

beforeAll(async () => {
  shop = await openStore();
  mockToken = shop.token;
});
beforeEach(async () => {
  jest.clearAllMocks();
  const name = crypto.randomUUID();
  const client = {name, phone: name, countryId: 1, contactTypeId: 1, originId: 1};
  const [{id: contactId}] = (await shop.post(`/core/contacts/${shop.store.id}`, client)).body;
  const fields = {value: 900, date: Date.now(), description: ''};
  const onCredit = {transactionTypeId: 1, transactionStatusId: 2, paymentTypeId: 6, contactId, storeId: shop.store.id};
  debtId = (await shop.post('/core/transactions', {transaction: {...fields, ...onCredit}})).body.id;
  const payment = {...fields, id: debtId, transactionId: debtId, userId: shop.userId, paymentTypeId: 1};
  await shop.post('/core/payments', [payment]);
});
afterEach(() => useToastStore.getState().hideToast());
afterAll(() => server.stop());

const navigation = {goBack: jest.fn(), pop: jest.fn()};
const queryClient = new QueryClient({defaultOptions: {mutations: {gcTime: Infinity}}});

const confirm = () => fireEvent.press(screen.getByRole('button', {name: 'Sí, eliminar'}));
const expectToast = (title: RegExp) => waitFor(() => expect(useToastStore.getState().toast.title).toMatch(title));

function openSheet(isPayment = false) {
  const props = {route: {params: {transactionId: debtId, isPayment}}, navigation};
  render(
    <QueryClientProvider client={queryClient}>
      <DeleteTransaction {...(props as unknown as ScreenProps<'DeleteTransaction'>)} />
    </QueryClientProvider>,
    {wrapper: ThemeProvider},
  );
}

it.each([
  {what: 'a sale', isPayment: false},
  {what: 'a payment', isPayment: true},
])('deletes $what, though the first answer is lost, and leaves its detail', async ({isPayment}) => {
  await server.send('POST', '/control/fail', {method: 'DELETE', path: '/', status: 503, afterwards: true, times: 3});
  openSheet(isPayment);
  confirm();
  await expectToast(/^Ocurrió un error al eliminar/);
  expect(navigation.pop).not.toHaveBeenCalled();

  await waitFor(() => expect(screen.getByRole('button', {name: 'Sí, eliminar'})).toBeEnabled());
  confirm();
  confirm();
  await expectToast(/^Transacción eliminada/);
  expect(navigation.pop.mock.calls).toEqual([[2]]);
  const {status, body} = await shop.get(`/orchestrator/payment/by-transaction/${debtId}`);
  expect([status, body]).toEqual(isPayment ? [200, []] : [404, expect.anything()]);
});

it('stays open after a refusal', async () => {
  await server.send('POST', '/control/fail', {method: 'DELETE', path: '/', status: 403, times: 1});
  openSheet();
  confirm();
  await expectToast(/^Ocurrió un error al eliminar/);
  expect(navigation.pop).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', {name: 'Cancelar'}));
  expect(navigation.goBack).toHaveBeenCalled();
});
