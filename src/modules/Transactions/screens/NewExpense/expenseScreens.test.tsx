import {openStore, server} from '@/modules/Transactions/testing/localBackend';
import 'react-native-gesture-handler/jestSetup';
import '@/modules/core/language/addSignedInTexts';
import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import type {ReactElement} from 'react';
import {Text} from 'react-native';
import {SyncContext} from '@/modules/core/connectivity/SyncContext';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {useSession, useStartingSession, type Session} from '@/modules/core/session/SessionContext';
import {useToastStore} from '@/modules/core/toast/useToast';
import {transactionStore} from '@/modules/Transactions/stores/transactionStore';
import {ExpenseCategoryType} from '@/modules/Transactions/transactionEnumerations';
import {NewExpenseEdit} from '../EditExpense/NewExpenseEdit';
import {NewExpenseCreate} from './NewExpenseCreate';

jest.mock('@/platform/buildConfiguration', () => ({
  buildConfiguration: {CORE_API_URL: '/core', API_ORCHESTRATOR: '/orchestrator', API_SECRET_KEY: 'app-key'},
}));
jest.mock('@/platform/identity', () => ({
  identity: {currentAccount: () => ({uid: 'me'}), onAccountChange: () => {}, getToken: () => mockToken},
}));
jest.mock('@/platform/protectedStorage', () => ({protectedStorage: {get: async () => null, set: async () => {}}}));
jest.mock('@/modules/core/session/SessionContext');

let mockToken = '';
let shop: Awaited<ReturnType<typeof openStore>>;

beforeAll(async () => {
  shop = await openStore();
  mockToken = shop.token;
  const session = {user: {id: shop.userId}, store: shop.store} as Session;
  jest.mocked(useSession).mockReturnValue(session);
  jest.mocked(useStartingSession).mockReturnValue(session);
});
afterAll(() => {
  useToastStore.getState().hideToast();
  server.stop();
});

// A cache that cleans up after itself would keep the test running for minutes.
const forever = {gcTime: Infinity};
const queryClient = new QueryClient({defaultOptions: {queries: forever, mutations: forever}});
const Stack = createStackNavigator<Screens>();

function open(form: ReactElement) {
  render(
    <ThemeProvider>
      <QueryClientProvider client={queryClient}>
        <GlobalContext value={{country: {}} as GlobalContextValue}>
          <SyncContext>
            <NavigationContainer>
              <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
                {form}
                <Stack.Screen name="Balance">{() => <Text>Lista de gastos</Text>}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </SyncContext>
        </GlobalContext>
      </QueryClientProvider>
    </ThemeProvider>,
  );
}

const openRecorded = (transactionId: string) =>
  open(<Stack.Screen name="TransactionEditNewExpense" component={NewExpenseEdit} initialParams={{transactionId}} />);

const rice = {id: 'rice', productId: 'rice', name: 'Arroz', cost: 1_500, amount: 2};
const shirt = {variantId: 'M', productId: 'shirt', productName: 'Camisa', name: 'M', cost: 3_000, quantity: 1};
const {ProductInsumos, Rent} = ExpenseCategoryType;

async function save(button: string) {
  fireEvent.press(await screen.findByText(button));
  await screen.findByText('Lista de gastos');
  screen.unmount();
  const {body} = await shop.get(`/core/transactions/stores/${shop.store.id}?${server.today()}`);
  return (await shop.get(`/core/transactions/${body[0].id}`)).body;
}

it('pays for the chosen products, names the expense after them and keeps both in a later change', async () => {
  transactionStore.getState().setProductsSelected([{...rice, name: 'De otra venta'}]);
  const category = {id: ProductInsumos, disabled: true};
  open(<Stack.Screen name="TransactionNewExpense" component={NewExpenseCreate} initialParams={{category}} />);
  await screen.findByText('$0');
  act(() => transactionStore.setState({productsSelected: [rice], variantsSelected: [shirt]}));
  await screen.findByText('$6.000');

  const recorded = await save('Crear gasto');
  expect(recorded).toMatchObject({
    transaction: {value: 6_000, description: '2 Arroz, 1 Camisa (M)', spendCategoryId: ProductInsumos},
    products: [{productId: 'rice', amount: 2}, {variantId: 'M', quantity: 1}],
  });
  expect(transactionStore.getState()).toMatchObject({productsSelected: [], variantsSelected: []});

  // The supplier gave a discount.
  const {id} = recorded.transaction;
  await shop.patch(`/core/transactions/${id}`, {transaction: {value: 5_000}});
  openRecorded(id);
  fireEvent.changeText(await screen.findByTestId('concept-input'), 'Pedido');
  expect(await save('Guardar cambios')).toMatchObject({
    transaction: {id, value: 5_000, description: 'Pedido'},
    products: [{productId: 'rice', amount: 2, cost: 1_500}, {variantId: 'M', quantity: 1, cost: 3_000}],
  });
});

it('shows what another phone has changed, with the amount that the supplier asked for', async () => {
  const fields = {value: 2_500, date: Date.now(), description: '', transactionTypeId: 2, transactionStatusId: 1};
  const transaction = {...fields, paymentTypeId: 1, storeId: shop.store.id, spendCategoryId: ProductInsumos};
  const {id} = (await shop.post('/core/transactions', {transaction, products: [rice]})).body;
  openRecorded(id);
  await screen.findByText('$2.500');

  await shop.patch(`/core/transactions/${id}`, {transaction: {value: 5_000}, products: [{...rice, amount: 4}]});
  await act(() => queryClient.invalidateQueries());
  await screen.findByText('$5.000');
  screen.unmount();
});

it('leaves a debt that was paid off its supplier and its payments', async () => {
  const supplier = {name: 'Inmobiliaria', phone: '300', countryId: 1, contactTypeId: 2, originId: 1};
  const [{id: contactId}] = (await shop.post(`/core/contacts/${shop.store.id}`, supplier)).body;
  const fields = {value: 900, date: Date.now(), description: ''};
  const onCredit = {transactionTypeId: 2, transactionStatusId: 2, paymentTypeId: 6};
  const transaction = {...fields, ...onCredit, storeId: shop.store.id, contactId, spendCategoryId: Rent};
  const {id} = (await shop.post('/core/transactions', {transaction})).body;
  await shop.post('/core/payments', [{...fields, id: 'p', transactionId: id, userId: shop.userId, paymentTypeId: 1}]);

  openRecorded(id);
  fireEvent.changeText(await screen.findByTestId('concept-input'), 'Bodega');
  await save('Guardar cambios');
  expect((await shop.get(`/core/transactions/${id}`)).body.transaction).toMatchObject({contactId, description: 'Bodega'});
  expect((await shop.get(`/orchestrator/payment/by-transaction/${id}`)).body).toHaveLength(1);
});
