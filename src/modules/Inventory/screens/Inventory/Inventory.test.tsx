/*
 * Runs the inventory tab and the sorting screen against a test backend, from the list and its
 * filters to failures, lost connections, permissions and restaurants. A shop is opened before each
 * test, products and categories are posted to it, and the screen is rendered for that shop.
 * Results are read from the visible Spanish texts, the current route, the toast store and the
 * working store, so changed wording breaks these tests too.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {ROLE} from '@/modules/core/tables/roles';
import {useToastStore} from '@/modules/core/toast/useToast';
import {setSortPreferences} from '@/modules/Inventory/repositories/sortPreferences';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {failRequests, openShop, renderInApp, sentTo, server, setConnected, type Shop} from '@/testing/renderInApp';
import {Inventory} from './Inventory';

/**
 * Replaced before each test. The restaurant test opens a second one over it, and the helpers below
 * follow because they read the variable when called.
 */
let shop: Shop & Pick<Awaited<ReturnType<typeof openShop>>, 'hire'>;
beforeEach(async () => {
  shop = await openShop();
});

const flags = {app_sorting: false};
const failure = {path: '/core/v3/products/summary', status: 503};

/**
 * The given fields come last and win over the defaults: {stock: 0} stores a product at 2500 with
 * none left.
 */
const store = (name: string, product: object = {}) =>
  shop.post('/core/v3/products', {storeId: shop.store.id, name, price: 2_500, cost: 1_100, stock: 9, ...product});
/**
 * Answers with the new id, which a product takes as storeCategoriesId. The endpoint is sent a
 * list, hence the first element of the answer.
 */
async function storeCategory(name: string) {
  const category = {name, store_id: shop.store.id};
  return (await shop.post('/orchestrator/categories/create', [category])).body[0].id as string;
}

/**
 * A product has to be named here for listNames to see it. The pattern matches whole texts, so
 * “Pan” finds neither “Panela” nor the category “Panadería”. Names come back in the order shown,
 * which lets a test check sorting.
 */
const NAMES = ['Aceite', 'Arroz', 'Avena', 'Pan', 'Panela', 'Sal'];
const listNames = () => screen.queryAllByText(new RegExp(`^(${NAMES.join('|')})$`)).map(({props}) => props.children);
const press = (name: string | RegExp) => fireEvent.press(screen.getByText(name));
/**
 * Sets the route parameter that carries the typed search; without an argument it clears the
 * search.
 */
const search = (topbarSearch?: string) => act(() => navigationRef.setParams({topbarSearch} as never));

it('shows what is in stock and finds it by name, code and category', async () => {
  const storeCategoriesId = await storeCategory('Panadería');
  await storeCategory('Aseo');
  await store('Sal', {stock: 0, sku: '7701'});
  await store('Pan', {stock: 2.5, storeCategoriesId});
  await renderInApp(<Inventory />, {shop, flags});
  expect(listNames()).toEqual(['Pan', 'Sal']);
  expect(screen.getByText('2,5 disponibles')).toBeVisible();
  expect(screen.getByText('No disponible')).toBeVisible();
  expect(screen.getAllByText('$2.500')).toHaveLength(2);

  press('Panadería');
  // Checked without waiting: the loading rows have to be there right after the press, in place of
  // the previous category's products.
  expect(screen.getByTestId('products-loading')).toBeVisible();
  expect(screen.getByRole('radio', {name: 'Panadería'})).toBeChecked();
  await waitFor(() => expect(listNames()).toEqual(['Pan']));
  press('Aseo');
  await screen.findByText('Esta categoría no tiene productos asociados');
  press('Todas las categorías');
  await waitFor(() => expect(listNames()).toEqual(['Pan', 'Sal']));

  // “Sal” has no category, so finding it while “Aseo” is chosen shows that a search looks beyond
  // the chosen category. Once the search is cleared both products are back, so the choice of
  // “Aseo” is gone too.
  press('Aseo');
  search('7701');
  await waitFor(() => expect(listNames()).toEqual(['Sal']));
  search('miel');
  await screen.findByText('No encontramos “miel” en tu inventario');
  search();
  await waitFor(() => expect(listNames()).toEqual(['Pan', 'Sal']));
});

it('tells a failure from an empty store, and leads to the first product', async () => {
  // Set before rendering, so that the very first load fails and there are no earlier products to
  // fall back on. In that state the footer is hidden as well.
  failRequests(failure);
  await renderInApp(<Inventory />, {shop});
  expect(screen.getByText('Ocurrió un error al cargar tu inventario')).toBeVisible();
  expect(screen.queryByText('Crear producto')).toBeNull();
  server.backend.switches.restore();
  press('Intentar de nuevo');
  await screen.findByText('Aún no tienes productos creados');

  // Stands for a price left over from an earlier form; opening a new product has to clear it.
  useNewVariantStore.getState().setProductPrice(5);
  press('Crear producto');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('CreateProductPage'));
  expect(useNewVariantStore.getState().productPrice).toBeUndefined();
});

it('has its categories back after an outage', async () => {
  await store('Pan');
  await storeCategory('Aseo');
  failRequests({path: '/', status: 503});
  await renderInApp(<Inventory />, {shop, flags});
  server.backend.switches.restore();
  // A single retry has to bring back the categories along with the products.
  press('Intentar de nuevo');
  await screen.findByText('Aseo');
});

it('leads out of a category that could not be loaded', async () => {
  await store('Pan');
  await storeCategory('Aseo');
  await renderInApp(<Inventory />, {shop, flags});
  // Set after the first load, so that just the request for the category fails. It isn't lifted
  // before going back, so “Pan” has to come from what was loaded earlier.
  failRequests(failure);
  press('Aseo');
  await screen.findByText('Ocurrió un error al cargar tu inventario');
  press('Todas las categorías');
  await waitFor(() => expect(listNames()).toEqual(['Pan']));
});

it('says that there is no connection', async () => {
  await renderInApp(<Inventory />, {shop, isConnected: false});
  expect(screen.getByText('Parece que no estás conectado a internet')).toBeVisible();
});

it('records nothing without a connection', async () => {
  await store('Pan');
  await renderInApp(<Inventory />, {shop, flags});
  // The same two buttons are checked before and after, with nothing but the connection changed in
  // between.
  const buttons = ['Registrar compras', 'Crear producto'].map((name) => screen.getByRole('button', {name}));
  buttons.forEach((button) => expect(button).toBeEnabled());
  act(() => setConnected(false));
  buttons.forEach((button) => expect(button).toBeDisabled());
});

it('lets a seller look, and no more', async () => {
  await store('Pan');
  const seller = await shop.hire(ROLE.EMPLOYEE_LIMITED);
  // The seller is limited twice, by the role on the backend and by the permissions of the session.
  // Creating is disabled outright, while the other actions can be pressed and answer with a toast.
  await renderInApp(<Inventory />, {shop: seller, flags, session: {permissions: ['SHOW_INVENTORY']}});
  expect(screen.getByTestId('create-product-button')).toBeDisabled();

  press('Pan');
  expect(useToastStore.getState().toast.title).toBe('No tienes permisos para realizar esta acción');
  // The next press gives the same title, so the toast is cleared first; otherwise the old one
  // would satisfy the check.
  useToastStore.getState().hideToast();
  press('Registrar compras');
  expect(useToastStore.getState().toast.title).toBe('No tienes permisos para realizar esta acción');
  fireEvent.press(screen.getByLabelText('Descargar inventario'));
  expect(useToastStore.getState().toast.title).toMatch(/Pídele al propietario/);
  // Still the screen under test, so none of the presses led anywhere.
  expect(navigationRef.getCurrentRoute()?.name).toBe('TestedElement');
});

it('shows a restaurant its menu, without stock', async () => {
  shop = await openShop({type: 'restaurant'});
  await store('Pan');
  await renderInApp(<Inventory />, {shop, flags});
  expect(listNames()).toEqual(['Pan']);
  await waitFor(() => expect(screen.queryAllByText(/disponibles|Total de referencias/)).toEqual([]));
  press('Pan');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('EditProductPage'));
});

it('sorts as the user chose, until he takes the choice back', async () => {
  await store('Arroz', {price: 100});
  await store('Pan', {price: 300});
  // Saved before rendering, this is the choice the screen has to open with: least stock first,
  // “Menos unidades”.
  await setSortPreferences('stock', 'asc');
  await renderInApp('ProductSorting', undefined, {shop});
  const isChosen = (name: string) => screen.getByRole('radio', {name}).props.accessibilityState?.checked;
  expect(isChosen('Menos unidades')).toBe(true);

  press('Más alto');
  expect([isChosen('Menos unidades'), isChosen('Más alto')]).toEqual([false, true]);
  press('Aplicar');
  await waitFor(() => expect(useToastStore.getState().toast.title).toBe('Orden aplicado con éxito: Más alto'));

  await renderInApp(<Inventory />, {shop, flags});
  // Highest price first puts “Pan” at 300 above “Arroz” at 100; by name it would be the other way
  // round.
  expect(listNames()).toEqual(['Pan', 'Arroz']);

  await renderInApp('ProductSorting', undefined, {shop});
  press('Limpiar orden');
  await waitFor(() => expect(useToastStore.getState().toast.title).toMatch(/Vista restablecida/));
  // Nothing is chosen after clearing, so applying is refused with a request to pick an option.
  press('Aplicar');
  expect(useToastStore.getState().toast.title).toMatch(/Debes al menos seleccionar una opción/);
  expect(sentTo(`GET /core/v3/products/summary?storeId=${shop.store.id}`)).toEqual([]);
});
