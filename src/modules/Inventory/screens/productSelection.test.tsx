import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {BackHandler, Platform} from 'react-native';
import {setProductAmount} from '@/modules/Cart/productLines';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {queryClient} from '@/modules/core/query/queryClient';
import type {Product, ProductVariant} from '@/modules/Inventory/types';
import {
  currentRoute,
  expectRoute,
  failRequests,
  openShop,
  press,
  renderInApp,
  server,
  type Shop,
} from '@/testing/renderInApp';

let shop: Shop;
const products: Record<string, Product> = {};

const store = async (name: string, product: object = {}) => {
  const body = {storeId: shop.store.id, name, price: 1_000, cost: 600, stock: 10, ...product};
  const stored = (await shop.post('/core/v3/products', body)).body;
  return {...stored, productId: stored.id} as Product;
};
const variant = (name: string, more: object = {}) => ({name, price: 900, cost: 500, stock: 4, attributes: [], ...more});

beforeAll(async () => {
  shop = await openShop();
  products.rice = await store('Arroz');
  products.salt = await store('Sal', {price: 300});
  products.socks = await store('Medias', {
    variants: [variant('S', {sku: 'S1'}), variant('M'), variant('L', {status: 'disabled'})],
  });
});

/** The part of the screen in front that is about a product. */
const card = (name: string) => within(screen.getAllByLabelText(name).at(-1)!);
const tap = (name: string) => fireEvent.press(card(name).getByRole('button', {name: new RegExp(`^${name}`)}));
const footer = () => screen.getAllByTestId('transaction-confirm-button').at(-1);
const chosen = () => {
  const {productsSelected, variantsSelected} = transactionStore.getState();
  return [
    ...productsSelected.map(({amount, name, price}) => `${amount} ${name} ${price}`),
    ...variantsSelected.map(({quantity, name, price}) => `${quantity} ${name} ${price}`),
  ];
};
const typeQuantity = (field: ReturnType<typeof screen.getByLabelText>, text: string) => {
  fireEvent(field, 'focus');
  fireEvent(field, 'change', {nativeEvent: {text}});
  fireEvent.changeText(field, text);
  fireEvent(field, 'blur');
};

it('takes one touch for each product, and tells the total and what is left after each', async () => {
  await renderInApp('SelectProduct', {isSale: true}, {shop});
  expect(footer()).toBeDisabled();
  for (const name of ['Arroz', 'Arroz', 'Sal', 'Arroz']) tap(name);
  expect(footer()).toHaveTextContent('2Añadir productos$3.300');
  expect(card('Arroz').getByText('7 disponibles')).toBeVisible();
  // That of its combinations, whatever the product itself says.
  expect(card('Medias').getByText('$900')).toBeVisible();

  fireEvent.press(card('Sal').getByRole('button', {name: 'Cantidad 1'}));
  fireEvent.press(card('Sal').getByLabelText('Aumentar'));
  expect(chosen()).toEqual(['3 Arroz 1000', '2 Sal 300']);
  fireEvent.changeText(card('Sal').getByLabelText('Cantidad'), '0,5');
  expect(footer()).toHaveTextContent('2Añadir productos$3.150');
  fireEvent.press(card('Sal').getByLabelText('Eliminar'));
  expect(chosen()).toEqual(['3 Arroz 1000']);

  fireEvent.press(card('Sal').getByRole('button', {name: 'Agregar Sal'}));
  expect(card('Sal').getByLabelText('Cantidad')).toHaveProp('value', '1');
  expect(footer()).toHaveTextContent('2Añadir productos$3.300');
});

it('follows a price that is changed on another phone, unless another one was typed', async () => {
  const [bread, cake, milk] = [await store('Pan'), await store('Torta'), await store('Leche')];
  await renderInApp('SelectProduct', {isSale: true}, {shop});
  act(() =>
    transactionStore.getState().setRecordedLines({productsSelected: [{...milk, amount: 1}], variantsSelected: []}),
  );
  tap('Pan');
  act(() => setProductAmount({...cake, price: 5_000}, 1));
  for (const {id, name} of [bread, cake, milk]) await shop.patch(`/core/v3/products/${id}`, {name, price: 1_200});
  await act(() => queryClient.invalidateQueries());
  await waitFor(() => expect(chosen()).toEqual(['1 Leche 1000', '1 Pan 1200', '1 Torta 5000']));
  expect(footer()).toHaveTextContent('3Añadir productos$7.200');
});

it('folds the stepper when it rests, but not while somebody types', async () => {
  await renderInApp('SelectProduct', {isSale: true}, {shop});
  jest.useFakeTimers();
  try {
    fireEvent.press(card('Sal').getByRole('button', {name: 'Agregar Sal'}));
    fireEvent.press(card('Sal').getByLabelText('Aumentar'));
    fireEvent(card('Sal').getByLabelText('Cantidad'), 'focus');
    fireEvent.press(card('Sal').getByLabelText('Aumentar'));
    act(() => jest.advanceTimersByTime(5_000));
    fireEvent(card('Sal').getByLabelText('Cantidad'), 'blur');
    act(() => jest.advanceTimersByTime(3_000));
    expect(card('Sal').getByRole('button', {name: 'Cantidad 3'})).toBeVisible();
  } finally {
    jest.useRealTimers();
  }
});

it('counts scanned products and combinations, and asks once where a code leaves that open', async () => {
  const scan = (...found: Product[]) => {
    const scannedProducts = found.map((product) => ({code: '770', ...product, isByScanner: true}));
    act(() => navigationRef.setParams({scannedProducts} as never));
  };
  await renderInApp('SelectProduct', {isSale: true}, {shop});
  tap('Arroz');
  act(() => transactionStore.getState().setProductsSelected([{...products.rice!, amount: 3, price: 800}]));
  scan(products.rice!);
  await waitFor(() => expect(chosen()).toEqual(['4 Arroz 800']));
  const small = {...products.socks!, code: 'S1'};
  scan(products.rice!, small);
  scan(small);
  await waitFor(() => expect(chosen()).toEqual(['5 Arroz 800', '2 S 900']));
  expect(currentRoute()?.name).toBe('SelectProduct');

  scan(products.socks!, products.socks!);
  await expectRoute('SelectProductQuantityVariants');
  act(() => navigationRef.goBack());
  await expectRoute('SelectProduct');
  expect(chosen()).toEqual(['5 Arroz 800', '2 S 900']);
});

describe('the combinations of a product', () => {
  const line = (name: string, more: object = {}) => {
    const {id, ...rest} = products.socks!.variants!.find((one) => one.name === name) as ProductVariant;
    return {...rest, variantId: id, productId: products.socks!.id, quantity: 1, ...more} as SelectedVariant;
  };

  it('take the place of those chosen before, with the prices typed for them', async () => {
    const others = {...line('S'), variantId: 'other', productId: 'other', name: 'Gorra'};
    transactionStore.getState().setVariantsSelected([line('S', {price: 700, quantity: 2}), others, line('L')]);
    await renderInApp('SelectProductQuantityVariants', {productId: products.socks!.id, isSale: true}, {shop});
    expect(screen.queryByText('L')).toBeNull();
    const quantity = (name: string) => card(name).getByLabelText('Cantidad');
    expect(quantity('S')).toHaveProp('value', '2');

    typeQuantity(quantity('M'), '0,5');
    press('Confirmar');
    expect(chosen()).toEqual(['1 Gorra 900', '1 L 900', '2 S 700', '0.5 M 900']);
  });

  it('open at once, but are taken at the prices of today', async () => {
    const shirt = await store('Camisa', {variants: [variant('XL')]});
    const open = () => renderInApp('SelectProductQuantityVariants', {productId: shirt.id, isSale: true}, {shop});
    await open();
    act(() => navigationRef.goBack());
    const variants = shirt.variants!.map((one) => ({...one, price: 950}));
    await shop.patch(`/core/v3/products/${shirt.id}`, {name: 'Camisa', price: 950, variants});

    act(() => navigationRef.navigate('SelectProductQuantityVariants', {productId: shirt.id, isSale: true}));
    fireEvent.press(await screen.findByLabelText('Aumentar'));
    screen.getByText('$900');
    press('Confirmar');
    await waitFor(() => expect(chosen()).toEqual(['1 XL 950']));
  });
});

describe('the back button of a phone', () => {
  const line = (amount: number) => ({...products.rice!, amount}) as SelectedProduct;
  const takeOverFromAnotherPhone = () =>
    transactionStore.getState().setRecordedLines({productsSelected: [line(3)], variantsSelected: []});

  it.each([
    {was: [], change: () => tap('Arroz'), left: []},
    {was: [2], change: () => tap('Arroz'), left: ['2 Arroz 1000']},
    {was: [1], change: () => transactionStore.getState().setProductsSelected([]), left: []},
    {was: [2], change: () => {}, left: ['2 Arroz 1000']},
    {was: [2], change: takeOverFromAnotherPhone, left: ['3 Arroz 1000']},
  ])('leaves $left of $was', async ({was, change, left}) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
    jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
      listeners.push(listener);
      return {remove: () => void listeners.splice(listeners.indexOf(listener), 1)};
    });
    transactionStore.getState().setProductsSelected(was.map(line));
    await renderInApp('SelectProduct', {isSale: true}, {shop});
    act(change);
    act(() => void listeners.at(-1)!({type: 'hardwareBackPress', timeStamp: 0}));
    expect(chosen()).toEqual(left);
    expect(currentRoute()?.name).not.toBe('SelectProduct');
  });
});

describe('the chosen lines', () => {
  const open = async (params: {isSale: boolean; isEdit?: boolean}) => {
    await renderInApp('SelectProduct', {...params, saleStatus: 2}, {shop});
    tap('Arroz');
    tap('Sal');
    fireEvent.press(footer()!);
    await expectRoute('ConfirmSelectedProducts');
    await screen.findByText('Confirmar');
  };

  it('get their quantities and prices before the sale is recorded', async () => {
    await open({isSale: true});
    fireEvent.press(card('Arroz').getByLabelText('Disminuir'));
    fireEvent.press(card('Arroz').getByLabelText('Aumentar'));
    const price = card('Arroz').getByLabelText('Precio unitario');
    fireEvent(price, 'focus');
    fireEvent.changeText(price, '1500');
    expect(card('Arroz').getByText('Precio por 2 unidades: $3.000')).toBeVisible();
    typeQuantity(card('Sal').getByLabelText('Cantidad'), '');
    expect(card('Sal').getByLabelText('Cantidad')).toHaveProp('value', '0,1');
    expect(footer()).toHaveTextContent('2Confirmar$3.030');

    fireEvent.press(card('Sal').getByLabelText('Eliminar Sal'));
    act(() => {
      fireEvent.press(footer()!);
      fireEvent.press(footer()!);
    });
    await expectRoute('CreateSale');
    expect(currentRoute()?.params).toEqual({withProducts: true, saleStatus: 2});
    expect(chosen()).toEqual(['2 Arroz 1500']);
    expect(navigationRef.getRootState()?.routes.map(({name}) => name)).toEqual(['WelcomeTabs', 'CreateSale']);
  });

  it('are not dropped unasked on the way to a new sale', async () => {
    await renderInApp('SelectProduct', {isSale: true, saleStatus: 1}, {shop});
    tap('Arroz');
    act(() => navigationRef.goBack());
    await expectRoute('ConfirmDiscard');
    expect(chosen()).toEqual(['1 Arroz 1000']);
  });

  it('cost the same on every page, to the cent', async () => {
    const half = {price: 2.01, name: 'Queso'};
    const {setProductsSelected, setVariantsSelected} = transactionStore.getState();
    setProductsSelected([{...half, id: 'cheese', productId: 'cheese', amount: 0.5}]);
    setVariantsSelected([{...half, variantId: 'fresh', productId: 'milk', quantity: 0.5}]);
    await renderInApp('SelectProduct', {isSale: true}, {shop});

    expect(footer()).toHaveTextContent('2Añadir productos$2,01');
    fireEvent.press(footer()!);
    await screen.findByText('Confirmar');
    expect(footer()).toHaveTextContent('2Confirmar$2,01');
    fireEvent.press(footer()!);
    await screen.findByText('Crear venta');
    expect(footer()).toHaveTextContent('2Crear venta$2,01');
  });

  it('lead back to the form of an expense, and to the products when none is left', async () => {
    await open({isSale: false});
    expect(footer()).toHaveTextContent('2Confirmar$1.200');
    fireEvent.press(card('Sal').getByLabelText('Eliminar Sal'));
    fireEvent.press(card('Arroz').getByLabelText('Eliminar Arroz'));
    await expectRoute('SelectProduct');

    tap('Sal');
    fireEvent.press(footer()!);
    await expectRoute('ConfirmSelectedProducts');
    fireEvent.press(footer()!);
    await waitFor(() => expect(navigationRef.getRootState()?.routes).toHaveLength(1));
    expect(chosen()).toEqual(['1 Sal 300']);
  });
});

async function chooseMore(chosenSoFar: string) {
  press(/^Seleccionar productos/);
  await screen.findByLabelText('Sal');
  expect(footer()).toHaveTextContent(chosenSoFar);
}

it('adds to a sale on credit that is already being written', async () => {
  transactionStore.getState().setProductsSelected([{...products.rice!, amount: 1} as SelectedProduct]);
  await renderInApp('CreateSale', {withProducts: true, saleStatus: 2}, {shop});
  await chooseMore('1Añadir productos$1.000');
  tap('Sal');
  fireEvent.press(footer()!);
  await expectRoute('ConfirmSelectedProducts');
  await screen.findByText('Confirmar');
  fireEvent.press(footer()!);
  await expectRoute('CreateSale');
  await waitFor(() => expect(footer()).toHaveTextContent('2Crear venta$1.300'));
  expect(screen.getByRole('radio', {name: 'Deuda'})).toBeChecked();
});

describe('a sale that is being changed', () => {
  async function openSaleOf(product: Product) {
    const paid = {transactionTypeId: 1, transactionStatusId: 1, paymentTypeId: 1, value: 3_000, date: Date.now()};
    const body = {transaction: {...paid, storeId: shop.store.id}, products: [{...product, amount: 3}]};
    const transactionId = (await shop.post('/core/transactions', body)).body.id;
    return {
      async open() {
        await renderInApp('EditSale', {transactionId}, {shop});
        await chooseMore('1Añadir productos$3.000');
      },
      read: async () => (await shop.get(`/core/transactions/${transactionId}`)).body,
    };
  }

  it('counts the stock as if it had not been made', async () => {
    const sale = await openSaleOf(await store('Azúcar'));
    await sale.open();
    expect(card('Azúcar').getByText('7 disponibles')).toBeVisible();
    fireEvent.press(card('Azúcar').getByRole('button', {name: 'Cantidad 3'}));
    typeQuantity(card('Azúcar').getByLabelText('Cantidad'), '0');
    expect(card('Azúcar').getByText('10 disponibles')).toBeVisible();
  });

  it('keeps a product that has been deleted since', async () => {
    const honey = await store('Miel');
    const sale = await openSaleOf(honey);
    await shop.delete('/orchestrator/product/delete-with-validation', [honey.id]);
    await sale.open();
    expect(screen.queryByText('Miel')).toBeNull();
    tap('Sal');
    fireEvent.press(footer()!);
    await screen.findByText('Miel');
    fireEvent.press(card('Miel').getByLabelText('Disminuir'));
    fireEvent.press(footer()!);
    await expectRoute('EditSale');
    await waitFor(() => expect(footer()).toHaveTextContent('2Guardar$2.300'));
    fireEvent.press(footer()!);
    await waitFor(async () => expect((await sale.read()).transaction.value).toBe(2_300));
    expect((await sale.read()).products).toMatchObject([
      {name: 'Miel', amount: 2},
      {name: 'Sal', amount: 1},
    ]);
  });
});

describe('without products', () => {
  it('offers a sale without them, until there is one', async () => {
    const empty = await openShop();
    await renderInApp('SelectProduct', {isSale: true, saleStatus: 2}, {shop: empty});
    await expectRoute('EmptyProducts');
    press('Crear venta libre');
    await expectRoute('CreateSale');
    expect(currentRoute()?.params).toEqual({saleStatus: 2});

    await empty.post('/core/v3/products', {storeId: empty.store.id, name: 'Pan', price: 5});
    act(() => navigationRef.goBack());
    await expectRoute('SelectProduct');
    expect(currentRoute()?.params).toEqual({isSale: true, saleStatus: 2});
  });

  it('tells a failure from an empty shop', async () => {
    failRequests({path: '/core/v3/products/summary', status: 400});
    await renderInApp('SelectProduct', {isSale: true}, {shop});
    expect(screen.queryByTestId('transaction-confirm-button')).toBeNull();
    server.backend.switches.restore();
    press('Intentar de nuevo');
    expect(await screen.findByText('Arroz')).toBeVisible();
  });
});
