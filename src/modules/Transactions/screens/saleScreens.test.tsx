import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {queryClient} from '@/modules/core/query/queryClient';
import {failRequests, openShop, pressEnabled, renderInApp, sentTo, type Shop} from '@/testing/renderInApp';
import {useRegisterPaymentStore} from '../stores/useRegisterPaymentStore';

let shop: Shop;
let contactId: string;

beforeAll(async () => {
  shop = await openShop({products: ['rice', 'shirt']});
  const marta = {name: 'Marta', phone: '300', countryId: 1, contactTypeId: 1, originId: 1};
  contactId = (await shop.post(`/core/contacts/${shop.store.id}`, marta)).body[0].id;
});

const rice = {
  id: 'rice',
  productId: 'rice',
  name: 'Arroz',
  price: 1_000,
  cost: 600,
  amount: 2.5,
  isOffline: null,
  isVisible: null,
};
const shirt = {variantId: 'M', productId: 'shirt', productName: 'Camisa', name: 'M', price: 900, quantity: 1, cost: 5};
const takeOff = (value: number) => [{id: 'd', name: 'discount', value}];

const cardSale = {
  transactionTypeId: 1,
  transactionStatusId: 1,
  paymentTypeId: 2,
  date: 1_798_000_000_000,
  description: 'Mesa 4',
};

async function record(transaction: object, lists?: object) {
  const body = {transaction: {...cardSale, contactId, storeId: shop.store.id, ...transaction}, ...lists};
  return (await shop.post('/core/transactions', body)).body.id as string;
}

/** What is stored, without what each save makes anew. */
async function read(id: string) {
  const {transaction, products, discounts} = (await shop.get(`/core/transactions/${id}`)).body;
  const strip = (lines: object[]) => lines.map((line) => ({...line, id: undefined}));
  return {...transaction, updatedAt: undefined, products: strip(products), discounts: strip(discounts)};
}

const openSale = (transactionId: string) => renderInApp('EditSale', {transactionId}, {shop});

const saveButton = () => screen.getByTestId('transaction-confirm-button');
const save = () => pressEnabled(/Guardar/);

async function rename(concept: string) {
  fireEvent.changeText(screen.getByTestId('concept-input'), concept);
  await save();
}
const expectToLeave = () => waitFor(() => expect(screen.queryByTestId('concept-input')).toBeNull());

it.each([
  {sold: 'an amount', transaction: {value: 12.5}},
  {sold: 'an amount with a discount', transaction: {value: 20_000}, lists: {discounts: takeOff(0.333333)}},
  {
    sold: 'products',
    transaction: {value: 3_060},
    lists: {products: [rice], variants: [shirt], discounts: takeOff(0.1)},
  },
  {
    sold: 'products with a tip',
    transaction: {value: 3_560},
    lists: {products: [rice], variants: [shirt], discounts: takeOff(0.1), tip: {value: 500}},
  },
  {sold: 'on credit', transaction: {value: 900, transactionStatusId: 2, paymentTypeId: 6}, lists: {variants: [shirt]}},
])('changes the concept of a sale ($sold) and nothing else', async ({transaction, lists}) => {
  const id = await record(transaction, lists);
  const stored = await read(id);
  // Left by an expense that nobody finished.
  transactionStore.getState().setProductsSelected([{...rice, id: 'soap', productId: 'soap'}]);

  await openSale(id);
  expect(saveButton()).toBeDisabled();
  await rename('Mesa 5');
  await expectToLeave();
  expect(await read(id)).toEqual({...stored, description: 'Mesa 5'});
  expect(transactionStore.getState().productsSelected).toEqual([]);
});

it('keeps what was typed when the sale could not be saved', async () => {
  const id = await record({value: 100});
  await openSale(id);
  failRequests({method: 'PATCH', path: '/core/transactions', status: 400, times: 1});
  await rename('Mesa 6');
  await screen.findByText('Error al actualizar la transacción');
  expect(screen.getByTestId('concept-input')).toHaveProp('value', 'Mesa 6');

  await save();
  await expectToLeave();
  expect(await read(id)).toMatchObject({description: 'Mesa 6', value: 100});
});

it('keeps the old name when it comes in late that a lost try has stored another', async () => {
  const id = await record({value: 100});
  await openSale(id);
  failRequests({method: 'PATCH', path: '/core/transactions', status: 503, afterwards: true, times: 3});
  failRequests({method: 'GET', path: `/core/transactions/${id}`, status: 400, times: 1});
  await rename('Mesa 5');
  await screen.findByText('Error al actualizar la transacción');
  fireEvent.changeText(screen.getByTestId('concept-input'), 'Mesa 4');
  await act(() => queryClient.invalidateQueries());
  expect(screen.getByTestId('concept-input')).toHaveProp('value', 'Mesa 4');
  await save();
  await expectToLeave();
  expect(await read(id)).toMatchObject({description: 'Mesa 4'});
});

it('shows what another phone has changed, and keeps what is typed here', async () => {
  const id = await record({value: 100}, {discounts: takeOff(0.5)});
  await openSale(id);
  fireEvent.changeText(screen.getByTestId('concept-input'), 'Mesa 7');
  await shop.patch(`/core/transactions/${id}`, {transaction: {value: 500, description: 'Mesa 8'}, discounts: []});
  await act(() => queryClient.invalidateQueries());
  await waitFor(() => expect(saveButton()).toHaveTextContent('Guardar$500'));

  await rename('Mesa 7');
  await screen.findByText(/^Ahora dice: Mesa 8\./);
  await save();
  await expectToLeave();
  expect(await read(id)).toMatchObject({value: 500, description: 'Mesa 7', discounts: []});
});

describe('the products of a sale that another phone changes too', () => {
  const sold = (amount: number) => ({
    transaction: {value: 1_000 * amount, description: `${amount} Arroz`},
    products: [{...rice, amount}],
  });
  const choose = (amount: number) => act(() => transactionStore.getState().setProductsSelected([{...rice, amount}]));

  let id: string;
  beforeEach(async () => {
    const {transaction, products} = sold(2);
    id = await record(transaction, {products});
    await openSale(id);
  });

  it('follow as long as they are untouched, with the discount of here', async () => {
    fireEvent.changeText(screen.getByTestId('discount-percentage-input'), '10');
    await shop.patch(`/core/transactions/${id}`, sold(3));
    await act(() => queryClient.invalidateQueries());
    await waitFor(() => expect(saveButton()).toHaveTextContent('1Guardar$2.700'));
    await save();
    await expectToLeave();
    expect(await read(id)).toMatchObject({value: 2_700, discounts: [{value: 0.1}], products: [{amount: 3}]});
  });

  it.each([
    {change: 'more products, which have come in', there: sold(3), comesIn: true, says: /^Ahora dice: 3 Arroz, \$3.000/},
    {
      change: 'a discount, which has yet to',
      there: {transaction: {value: 1_800}, discounts: takeOff(0.1)},
      comesIn: false,
      says: /^Ahora dice: 2 Arroz, \$1.800/,
    },
  ])('stay as they were chosen here, though another phone has saved $change', async ({there, comesIn, says}) => {
    choose(5);
    await shop.patch(`/core/transactions/${id}`, there);
    if (comesIn) await act(() => queryClient.invalidateQueries());
    expect(saveButton()).toHaveTextContent('1Guardar$5.000');
    await save();
    await screen.findByText(says);
    expect(await read(id)).toMatchObject({value: there.transaction.value});
    await save();
    await expectToLeave();
    expect(await read(id)).toMatchObject({
      value: 5_000,
      description: '5 Arroz',
      discounts: [],
      products: [{amount: 5}],
    });
  });

  it('are told whole, also when another phone has only taken a combination away', async () => {
    // As the app writes them.
    const {products} = (await shop.get(`/core/transactions/${id}`)).body;
    await shop.patch(`/core/transactions/${id}`, {transaction: {value: 2_900}, products, variants: [shirt]});
    await act(() => queryClient.invalidateQueries());
    await waitFor(() => expect(saveButton()).toHaveTextContent('2Guardar$2.900'));
    choose(5);
    await shop.patch(`/core/transactions/${id}`, {transaction: {value: 2_000}, products, variants: []});
    await save();
    await screen.findByText(/^Ahora dice: 2 Arroz, \$2.000/);
  });

  it('replace those of another phone at the second press, also under a discount', async () => {
    // The app gives it another id at each save.
    const discounted = (amount: number, discountId: string) => ({
      products: sold(amount).products,
      transaction: {value: 900 * amount},
      discounts: [{id: discountId, name: 'discount', value: 0.1}],
    });
    await shop.patch(`/core/transactions/${id}`, discounted(2, 'd'));
    await act(() => queryClient.invalidateQueries());
    await waitFor(() => expect(saveButton()).toHaveTextContent('1Guardar$1.800'));
    choose(5);
    await shop.patch(`/core/transactions/${id}`, discounted(3, 'e'));
    await save();
    await screen.findByText(/^Ahora dice: 3 Arroz, \$2.700/);
    await save();
    await expectToLeave();
    expect(await read(id)).toMatchObject({value: 4_500, discounts: [{value: 0.1}], products: [{amount: 5}]});
  });

  it('are compared with those of a try whose answer was lost', async () => {
    choose(5);
    failRequests({method: 'PATCH', path: '/core/transactions', status: 503, afterwards: true, times: 3});
    await save();
    await screen.findByText('Error al actualizar la transacción');
    choose(6);
    await save();
    await expectToLeave();
    expect(await read(id)).toMatchObject({value: 6_000, description: '6 Arroz', products: [{amount: 6}]});
  });

  it('stay removed when it comes in late that a lost try has stored them', async () => {
    const {setVariantsSelected} = transactionStore.getState();
    act(() => setVariantsSelected([shirt]));
    failRequests({method: 'PATCH', path: '/core/transactions', status: 503, afterwards: true, times: 3});
    failRequests({method: 'GET', path: `/core/transactions/${id}`, status: 400, times: 1});
    await save();
    await screen.findByText('Error al actualizar la transacción');
    act(() => setVariantsSelected([]));
    choose(5);
    await act(() => queryClient.invalidateQueries());
    expect(saveButton()).toHaveTextContent('1Guardar$5.000');
    await save();
    await expectToLeave();
    expect(await read(id)).toMatchObject({value: 5_000, description: '5 Arroz', products: [{amount: 5}]});
  });
});

describe('a sale on credit', () => {
  const credit = {value: 100, transactionStatusId: 2, paymentTypeId: 6};

  async function recordPaid(value: number) {
    const transactionId = await record(credit);
    const payment = {transactionId, value, date: Date.now(), userId: shop.userId, paymentTypeId: 1};
    await shop.post('/core/payments', [{...payment, id: transactionId}]);
    return transactionId;
  }

  it('stays one when it is paid off, and keeps its client and payments', async () => {
    const id = await recordPaid(100);
    await openSale(id);
    expect(screen.queryByRole('radio')).toBeNull();
    await rename('Mesa 9');
    await expectToLeave();
    expect(await read(id)).toMatchObject({...credit, transactionStatusId: 1, contactId, description: 'Mesa 9'});
    expect((await shop.get(`/orchestrator/payment/by-transaction/${id}`)).body).toHaveLength(1);
  });

  it('can cost no less than what is paid of it', async () => {
    await openSale(await recordPaid(40));
    const takePercentage = (text: string) =>
      fireEvent.changeText(screen.getByTestId('discount-percentage-input'), text);

    takePercentage('70');
    await screen.findByText('El valor no puede ser menor a los $40 que ya se pagaron');
    expect(saveButton()).toBeDisabled();
    takePercentage('60');
    await waitFor(() => expect(saveButton()).toBeEnabled());
  });
});

it('sells the chosen products at what they come to', async () => {
  const {setProductsSelected, setVariantsSelected} = transactionStore.getState();
  setProductsSelected([rice]);
  setVariantsSelected([shirt]);
  await renderInApp('CreateSale', {withProducts: true}, {shop});
  expect(saveButton()).toHaveTextContent('2Crear venta$3.400');

  fireEvent.changeText(screen.getByTestId('discount-percentage-input'), '10');
  act(() => setProductsSelected([{...rice, amount: 1.1}]));
  await waitFor(() => expect(saveButton()).toHaveTextContent('2Crear venta$1.800'));
  expect(screen.getByTestId('concept-input')).toHaveProp('value', '1.1 Arroz, 1 Camisa (M)');

  // Typed while the sale was to be on credit.
  useRegisterPaymentStore.getState().setAmount(500);
  const pressedAt = Date.now();
  await pressEnabled(/Crear venta/);
  await screen.findByText('¡Creaste una venta!');
  const list = `/core/transactions/stores/${shop.store.id}?startDate=0&endDate=${Date.now()}&search=1.1 Arroz`;
  const [{id}] = (await shop.get(list)).body;
  const sold = [
    {productId: 'rice', amount: 1.1},
    {variantId: 'M', amount: 1},
  ];
  expect(sentTo('POST /core/payments')).toEqual([]);
  const sale = await read(id);
  expect(sale).toMatchObject({value: 1_800, discounts: [{value: 0.1}], products: sold});
  // The form may have been open since yesterday.
  expect(sale.date).toBeGreaterThanOrEqual(pressedAt);
  await waitFor(() => expect(transactionStore.getState().productsSelected).toEqual([]));
});

it('starts a sale of an amount without what an earlier one left', async () => {
  transactionStore.getState().setProductsSelected([rice]);
  await renderInApp('CreateSale', undefined, {shop});
  expect(saveButton()).toHaveTextContent('Crear venta$0');
  expect(screen.getByTestId('concept-input')).toHaveProp('value', '');
});

it.each([
  {who: 'the owner', userType: 1, sees: 1},
  {who: 'an employee', userType: 4, sees: 0},
])('shows the profit of a sale to $who: $sees', async ({userType, sees}) => {
  transactionStore.getState().setProductsSelected([rice]);
  await renderInApp('CreateSale', {withProducts: true}, {shop, session: {userType}});
  expect(screen.queryAllByText('Ganancia', {includeHiddenElements: true})).toHaveLength(sees);
});
