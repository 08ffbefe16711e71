import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {useToastStore} from '@/modules/core/toast/useToast';
import {useGetVariants} from '@/modules/Inventory/components/VariantsPage/useGetVariants';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {Product, ProductVariant, StoreAttribute} from '@/modules/Inventory/types';
import {currentRoute, failRequests, openShop, pressEnabled, renderInApp, type Shop} from '@/testing/renderInApp';
import {CreateProductPage} from './CreateProductPage/CreateProductPage';
import {Inventory} from './Inventory/Inventory';
// The routes load them only when they open, which takes its time here.
import './ConfirmDeleteVariant/ConfirmDeleteVariant';
import './CreateAttributePage/CreateAttributePage';
import './EditAttributePage/EditAttributePage';
import './EditProductPage/EditProductPage';
import './EditVariant/EditVariant';
import './UpdateStock/UpdateStock';
import './VariantsWelcome/VariantsWelcome';

let shop: Shop;
beforeEach(async () => {
  shop = await openShop();
});

const attributesPath = () => `/core/store-attributes/stores/${shop.store.id}`;
const saveAttribute = async (attribute: StoreAttribute): Promise<StoreAttribute> =>
  (await shop.put(`${attributesPath()}?forceBy=name`, attribute)).body;
const listAttributes = async () =>
  ((await shop.get(attributesPath())).body as StoreAttribute[]).map(({name, options}) => [
    name,
    ...options.map(({value}) => value),
  ]);
const addSize = () => saveAttribute({name: 'Talla', options: [{value: 'S'}, {value: 'M'}]});

async function addShirt(stocks: number[]): Promise<Product> {
  const {id = '', name, options} = await addSize();
  const variants = options.map((option, index) => ({
    name: option.value,
    price: 500 + index,
    stock: stocks[index],
    attributes: [{attributeId: id, attributeOptionId: option.id, name, value: option.value}],
  }));
  return (await shop.post('/core/v3/products', {storeId: shop.store.id, name: 'Camisa', price: 500, variants})).body;
}
const readVariants = async (id: string) =>
  (await shop.get(`/core/v1/products/${id}/variants`)).body.variants as ProductVariant[];

const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
const store = useNewVariantStore.getState;

it('takes options from the store, and saves them once though an answer is lost', async () => {
  await addSize();
  await renderInApp('CreateAttribute', undefined, {shop});
  expect(screen.getByTestId('save-variant-button')).toBeDisabled();

  fireEvent(screen.getByTestId('variant-name-input'), 'focus');
  fireEvent.press(await screen.findByRole('option', {name: 'Talla'}));
  await waitFor(() => expect(screen.getByTestId('variant-option-input-1')).toHaveDisplayValue('M'));
  await pressEnabled('Agregar nueva opción');
  type('variant-option-input-2', ' m');
  expect(await screen.findByText('Esta opción ya existe en este grupo')).toBeVisible();
  type('variant-option-input-2', 'L ');
  await waitFor(() => expect(screen.getByTestId('save-variant-button')).toBeEnabled());

  failRequests({method: 'PUT', path: attributesPath(), status: 'drop', afterwards: true, times: 3});
  await pressEnabled('Guardar');
  await waitFor(() => expect(useToastStore.getState().toast.type).toBe('danger'));
  expect(store().savedAttributes).toEqual([]);
  await pressEnabled('Guardar');
  await waitFor(() => expect(store().savedAttributes).toMatchObject([{name: 'Talla'}]));
  expect(await listAttributes()).toEqual([['Talla', 'S', 'M', 'L']]);
});

it('makes a new variant of one of the store under another name, with its options', async () => {
  await addSize();
  await renderInApp('CreateAttribute', undefined, {shop});
  fireEvent(screen.getByTestId('variant-name-input'), 'focus');
  fireEvent.press(await screen.findByRole('option', {name: 'Talla'}));
  type('variant-name-input', 'Medida');
  await pressEnabled('Guardar');
  await waitFor(() => expect(store().savedAttributes).toMatchObject([{name: 'Medida', options: [{}, {}]}]));
  expect(await listAttributes()).toEqual([
    ['Medida', 'S', 'M'],
    ['Talla', 'S', 'M'],
  ]);
});

it('drops a half-made variant when the user says so, and keeps the others of the product', async () => {
  store().setProductVariants([{id: 'small', name: 'S', price: 900} as ProductVariant]);
  await renderInApp('CreateAttribute', undefined, {shop});
  await act(async () => type('variant-name-input', 'Color'));
  act(() => navigationRef.goBack());
  await pressEnabled('Salir sin guardar');
  expect(currentRoute()?.name).toBe('Home');
  expect(store().productVariants).toMatchObject([{name: 'S'}]);
});

it('leaves names alone that were changed on another phone, and refuses one that is taken', async () => {
  const size = await addSize();
  await saveAttribute({name: 'Color', options: [{value: 'Rojo'}]});
  const [small, medium] = size.options;
  store().setSavedAttribute(size);
  await saveAttribute({...size, name: 'Tamaño', options: [{...small!, value: 'Pequeña'}, medium!]});

  await renderInApp('EditAttributePage', {id: size.id!}, {shop});
  expect(await screen.findByTestId('variant-option-input-0')).toHaveDisplayValue('Pequeña');
  type('variant-name-input', 'color');
  await pressEnabled('Guardar');
  expect(await screen.findByText('Este producto ya tiene una variante con este nombre')).toBeVisible();

  await saveAttribute({...size, name: 'Tamaño', options: [{...small!, value: 'Chica'}, medium!]});
  type('variant-name-input', 'Tamaño');
  type('variant-option-input-1', 'Mediana');
  await pressEnabled('Guardar');
  await waitFor(() => expect(currentRoute()?.name).not.toBe('EditAttributePage'));
  expect(await listAttributes()).toEqual([
    ['Color', 'Rojo'],
    ['Tamaño', 'Chica', 'Mediana'],
  ]);
});

it('changes a combination and deletes it, until the product is saved', async () => {
  const {id, variants = []} = await addShirt([1, -2]);
  store().setProductVariants(variants);
  await renderInApp('EditVariant', {id: variants[1]!.id}, {shop});
  type('product-price-input', '700');
  await pressEnabled('Guardar');
  await waitFor(() => expect(store().productVariants).toMatchObject([{price: 500}, {price: 700, stock: -2}]));

  act(() => navigationRef.navigate('EditVariant', {id: variants[0]!.id}));
  const countScreens = () => navigationRef.getRootState()?.routes.length ?? 0;
  const before = countScreens();
  await pressEnabled('Eliminar opción');
  await waitFor(() => expect(currentRoute()?.name).toBe('ConfirmDeleteVariant'));
  fireEvent.press((await screen.findAllByRole('button', {name: 'Eliminar opción'})).at(-1)!);
  await waitFor(() => expect(countScreens()).toBe(before - 1));
  expect(store().productVariants).toMatchObject([{name: 'S', status: 'disabled', stock: 1}, {name: 'M'}]);
  expect(await readVariants(id)).toMatchObject([{price: 500, status: 'enabled'}, {price: 501}]);
});

it('counts one combination anew, and leaves the others as they are sold meanwhile', async () => {
  const {id, variants = []} = await addShirt([10, 10]);
  await renderInApp('UpdateStock', {productId: id}, {shop});
  expect(await screen.findByText('$500 - $501')).toBeVisible();
  expect(screen.getByRole('button', {name: 'Actualizar unidades'})).toBeDisabled();

  await shop.patch(`/core/v3/products/${id}`, {name: 'Camisa', variants: [variants[0], {...variants[1], stock: 7}]});
  fireEvent.press(screen.getAllByTestId('button-add')[0]!);
  await pressEnabled('Actualizar unidades');
  await waitFor(() => expect(useToastStore.getState().toast.title).toBe('Cambios guardados con éxito.'));
  expect(await readVariants(id)).toMatchObject([{stock: 11}, {stock: 7}]);
});

it('saves the combinations that were changed with what was sold of the others', async () => {
  const {id, variants = []} = await addShirt([10, 10]);
  await renderInApp('EditProductPage', {productId: id}, {shop});
  await screen.findByTestId('product-name-input');
  await act(() => store().updateProductVariant(variants[1]!.id, {price: 800}));

  const soldVariants = variants.map((variant) => ({...variant, stock: 4}));
  await shop.patch(`/core/v3/products/${id}`, {name: 'Camisa', variants: soldVariants});
  await pressEnabled('Guardar cambios');
  await waitFor(() => expect(currentRoute()?.name).toBe('Inventory'));
  expect(await readVariants(id)).toMatchObject([
    {price: 500, stock: 4},
    {price: 800, stock: 4},
  ]);
});

/** Both tabs of a new product, without their pager. */
function NewProduct() {
  useGetVariants();
  return <CreateProductPage />;
}

it('makes a product with the options that were chosen a moment before', async () => {
  const size = await addSize();
  await renderInApp(<NewProduct />, {shop});
  type('product-name-input', 'Camisa');
  type('product-price-input', '500');
  fireEvent(screen.getByTestId('product-price-input'), 'blur');
  await waitFor(() => expect(screen.getByTestId('save-product-button')).toBeEnabled());

  act(() => store().setSavedAttribute(size));
  fireEvent.press(screen.getByTestId('save-product-button'));
  await waitFor(() => expect(useToastStore.getState().toast.title).toBe('Creaste “Camisa” con éxito.'));
  const {data} = (await shop.get(`/core/v3/products/summary?storeId=${shop.store.id}`)).body;
  expect(await readVariants(data[0].id)).toMatchObject([{name: 'S', price: 500}, {name: 'M'}]);
});

it('introduces variants once, however the sheet is closed, and not to restaurants', async () => {
  const forget = ({post, userId}: Shop) =>
    post('/core/user/set-props/firstTimes', {userId, props: {product_variant_modal_showed: false}});
  const isIntroduced = async (to: Shop) => {
    await renderInApp(<Inventory />, {shop: to});
    const name = currentRoute()?.name;
    // As a swipe does.
    if (name === 'VariantsWelcome') await act(async () => navigationRef.goBack());
    screen.unmount();
    return name === 'VariantsWelcome';
  };
  await forget(shop);
  expect(await isIntroduced(shop)).toBe(true);
  expect(await isIntroduced(shop)).toBe(false);

  const restaurant = await openShop({type: 'restaurant'});
  await forget(restaurant);
  expect(await isIntroduced(restaurant)).toBe(false);
});

it('can take back an option that was stored without an answer', async () => {
  const size = await addSize();
  store().setSavedAttribute(size);
  await renderInApp('EditAttributePage', {id: size.id!}, {shop});
  await screen.findByTestId('variant-option-input-0');
  type('variant-option-input-0', 'XS');
  failRequests({method: 'PUT', path: '/core/store-attributes', status: 'drop', afterwards: true, times: 3});
  await pressEnabled('Guardar');
  await waitFor(() => expect(useToastStore.getState().toast.title).toBeTruthy());
  expect(await listAttributes()).toEqual([['Talla', 'XS', 'M']]);

  type('variant-option-input-0', 'S');
  await pressEnabled('Guardar');
  await waitFor(async () => expect(await listAttributes()).toEqual([['Talla', 'S', 'M']]));
});
