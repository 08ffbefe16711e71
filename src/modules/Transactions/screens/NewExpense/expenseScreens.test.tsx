import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {queryClient} from '@/modules/core/query/queryClient';
import {ExpenseCategoryType} from '@/modules/Transactions/transactionEnumerations';
import {currentRoute, openShop, pressEnabled, renderInApp, server, type Shop} from '@/testing/renderInApp';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop({products: ['rice', 'shirt']});
});

const openRecorded = (transactionId: string) => renderInApp('TransactionEditNewExpense', {transactionId}, {shop});

const rice = {id: 'rice', productId: 'rice', name: 'Arroz', cost: 1_500, amount: 2};
const shirt = {variantId: 'M', productId: 'shirt', productName: 'Camisa', name: 'M', cost: 3_000, quantity: 1};
const {ProductInsumos, Rent} = ExpenseCategoryType;

async function save(button: string) {
  await pressEnabled(button);
  await waitFor(() => expect(currentRoute()?.name).toBe('Balance'));
  screen.unmount();
  const {body} = await shop.get(`/core/transactions/stores/${shop.store.id}?${server.today()}`);
  return (await shop.get(`/core/transactions/${body[0].id}`)).body;
}

it('pays for the chosen products, names the expense after them and keeps both in a later change', async () => {
  transactionStore.getState().setProductsSelected([{...rice, name: 'De otra venta'}]);
  const category = {id: ProductInsumos, disabled: true};
  await renderInApp('TransactionNewExpense', {category}, {shop});
  fireEvent.press(screen.getByRole('button', {name: /^Valor/}));
  fireEvent.press(screen.getByRole('button', {name: '5'}));
  await pressEnabled('=');
  act(() => transactionStore.setState({productsSelected: [{...rice, cost: 0}]}));
  expect(await screen.findByText(/^Falta el costo de los productos/)).toBeVisible();
  expect(screen.getByText('$0')).toBeVisible();
  act(() => transactionStore.setState({productsSelected: [rice], variantsSelected: [shirt]}));
  await screen.findByText('$6.000');

  const pressedAt = Date.now();
  const recorded = await save('Crear gasto');
  expect(recorded.transaction.date).toBeGreaterThanOrEqual(pressedAt);
  expect(recorded).toMatchObject({
    transaction: {value: 6_000, description: '2 Arroz, 1 Camisa (M)', spendCategoryId: ProductInsumos},
    products: [
      {productId: 'rice', amount: 2},
      {variantId: 'M', quantity: 1},
    ],
  });
  expect(transactionStore.getState()).toMatchObject({productsSelected: [], variantsSelected: []});

  // The supplier gave a discount.
  const {id} = recorded.transaction;
  await shop.patch(`/core/transactions/${id}`, {transaction: {value: 5_000}});
  await openRecorded(id);
  const {productsSelected: recordedProducts, setProductsSelected} = transactionStore.getState();
  act(() => setProductsSelected([...recordedProducts, {...rice, id: 'gift', cost: 0}]));
  act(() => setProductsSelected(recordedProducts));
  fireEvent.changeText(screen.getByTestId('concept-input'), 'Pedido');
  expect(await save('Guardar cambios')).toMatchObject({
    transaction: {id, value: 5_000, description: 'Pedido'},
    products: [
      {productId: 'rice', amount: 2, cost: 1_500},
      {variantId: 'M', quantity: 1, cost: 3_000},
    ],
  });
});

it('shows what another phone has changed, with the amount that the supplier asked for', async () => {
  const fields = {value: 2_500, date: Date.now(), description: '', transactionTypeId: 2, transactionStatusId: 1};
  const transaction = {...fields, paymentTypeId: 1, storeId: shop.store.id, spendCategoryId: ProductInsumos};
  const {id} = (await shop.post('/core/transactions', {transaction, products: [rice]})).body;
  await openRecorded(id);
  expect(screen.getByText('$2.500')).toBeVisible();

  await shop.patch(`/core/transactions/${id}`, {transaction: {value: 5_000}, products: [{...rice, amount: 4}]});
  await act(() => queryClient.invalidateQueries());
  await screen.findByText('$5.000');

  await shop.patch(`/core/transactions/${id}`, {transaction: {paymentTypeId: 4}});
  fireEvent.changeText(screen.getByTestId('concept-input'), 'Pedido');
  expect(await save('Guardar cambios')).toMatchObject({
    transaction: {id, value: 5_000, paymentTypeId: 4, description: 'Pedido'},
    products: [{productId: 'rice', amount: 4}],
  });
});

it('can stay the debt that another phone has made of it, once something of that is paid', async () => {
  const supplier = {name: 'Granos', phone: '301', countryId: 1, contactTypeId: 2, originId: 1};
  const [{id: contactId}] = (await shop.post(`/core/contacts/${shop.store.id}`, supplier)).body;
  const fields = {value: 900, date: Date.now(), description: '', transactionTypeId: 2, transactionStatusId: 1};
  const transaction = {...fields, paymentTypeId: 1, storeId: shop.store.id, spendCategoryId: Rent};
  const {id} = (await shop.post('/core/transactions', {transaction})).body;
  await openRecorded(id);
  fireEvent.press(screen.getByRole('radio', {name: 'Nequi'}));

  const debt = {transactionStatusId: 2, paymentTypeId: 6, contactId};
  await shop.patch(`/core/transactions/${id}`, {transaction: debt});
  await shop.post('/core/payments', [{id: 'part', transactionId: id, value: 600, date: Date.now(), paymentTypeId: 1}]);
  await act(() => queryClient.invalidateQueries());
  await screen.findByText('Alguien más registró un abono. Elige "Deuda" para guardar.');
  fireEvent.changeText(screen.getByTestId('concept-input'), 'Bodega');
  fireEvent.press(screen.getByRole('radio', {name: 'Deuda'}));
  await pressEnabled('Guardar cambios');
  await waitFor(() => expect(currentRoute()?.name).toBe('Debts'));
  expect((await shop.get(`/core/transactions/${id}`)).body.transaction).toMatchObject({...debt, description: 'Bodega'});
});

it('leaves a debt that was paid off its supplier and its payments', async () => {
  const supplier = {name: 'Inmobiliaria', phone: '300', countryId: 1, contactTypeId: 2, originId: 1};
  const [{id: contactId}] = (await shop.post(`/core/contacts/${shop.store.id}`, supplier)).body;
  const fields = {value: 900, date: Date.now(), description: ''};
  const onCredit = {transactionTypeId: 2, transactionStatusId: 2, paymentTypeId: 6};
  const transaction = {...fields, ...onCredit, storeId: shop.store.id, contactId, spendCategoryId: Rent};
  const {id} = (await shop.post('/core/transactions', {transaction})).body;
  await shop.post('/core/payments', [{...fields, id: 'p', transactionId: id, userId: shop.userId, paymentTypeId: 1}]);

  await openRecorded(id);
  fireEvent.changeText(screen.getByTestId('concept-input'), 'Bodega');
  await save('Guardar cambios');
  expect((await shop.get(`/core/transactions/${id}`)).body.transaction).toMatchObject({
    contactId,
    description: 'Bodega',
  });
  expect((await shop.get(`/orchestrator/payment/by-transaction/${id}`)).body).toHaveLength(1);
});

it('leaves out the products when it is for something else after all', async () => {
  await renderInApp('TransactionNewExpense', {category: {id: Rent, disabled: true}}, {shop});
  act(() => transactionStore.setState({productsSelected: [rice], variantsSelected: [shirt]}));
  await screen.findByText('$6.000');
  expect((await save('Crear gasto')).products).toEqual([]);
});
