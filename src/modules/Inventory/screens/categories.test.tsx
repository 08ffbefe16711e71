import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useToastStore} from '@/modules/core/toast/useToast';
import {useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';
import type {ProductCategory} from '@/modules/Inventory/types';
import {
  currentRoute,
  expectRoute,
  expectToast,
  failRequests,
  openShop,
  renderInApp,
  settle,
  type Shop,
} from '@/testing/renderInApp';

let shop: Shop;
beforeEach(async () => {
  shop = await openShop();
});

async function storeCategory(name: string) {
  const category = {name, store_id: shop.store.id};
  return (await shop.post('/orchestrator/categories/create', [category])).body[0] as ProductCategory;
}
const store = async (name: string, product: object = {}) =>
  (await shop.post('/core/v3/products', {storeId: shop.store.id, name, price: 500, ...product})).body;
const readNames = async () =>
  (await shop.get(`/orchestrator/categories/${shop.store.id}`)).body.map(({name}: ProductCategory) => name);

const typeName = (name: string) => fireEvent.changeText(screen.getByTestId('category-name-input'), name);

async function save(button = 'save-category-button') {
  await waitFor(() => expect(screen.getByTestId(button)).toBeEnabled());
  await act(async () => {
    fireEvent.press(screen.getByTestId(button));
    fireEvent.press(screen.getByTestId(button));
  });
}

it('creates a category once and keeps what another phone has made of it, though the first answer was lost', async () => {
  await storeCategory('Bebidas');
  await renderInApp('CategoriesPage', undefined, {shop});
  fireEvent.press(screen.getByRole('button', {name: 'Crear nueva categoría'}));
  await screen.findByTestId('category-name-input');
  typeName('bebidas ');
  expect(await screen.findByText('Ya tienes una categoría con este nombre')).toBeVisible();

  typeName('Aseo');
  failRequests({method: 'POST', path: '/orchestrator/categories', status: 'drop', afterwards: true, times: 3});
  await save();
  await expectToast('Ocurrió un error al crear la categoría.');
  const [{id}] = (await shop.get(`/orchestrator/categories/${shop.store.id}`)).body;
  await shop.put('/orchestrator/categories/update', [{id, name: 'Aseo y hogar'}]);
  typeName('Limpieza');
  typeName('Aseo');
  await save();

  await expectToast('Categoría creada con éxito');
  await expectRoute('CategoriesPage');
  expect(await screen.findByText('Aseo y hogar')).toBeVisible();
  expect(await readNames()).toEqual(['Aseo y hogar', 'Bebidas']);
});

it('refuses a name that another phone has just given', async () => {
  const {id} = await storeCategory('Aseo');
  await renderInApp('CreateCategoryPage', undefined, {shop});
  await storeCategory('Bebidas');
  typeName('bebidas');
  await save();
  expect(await screen.findByText('Ya tienes una categoría con este nombre')).toBeVisible();
  screen.unmount();

  await renderInApp('EditCategoryPage', {categoryId: id}, {shop});
  await screen.findByDisplayValue('Aseo');
  const change = {id, name: 'Hogar', is_visible: true};
  await shop.put('/orchestrator/categories/update', [change]);
  typeName('Limpieza');
  await save('update-category-button');
  await waitFor(() => expect(useToastStore.getState().toast.description).toMatch(/Ahora dice: Hogar\./));
  await save('update-category-button');
  await expectToast('Cambios guardados con éxito.');
  expect(await readNames()).toEqual(['Bebidas', 'Limpieza']);
});

it('gives the category to the product that wants one', async () => {
  await renderInApp('CreateCategoryPage', {isCreatingProduct: true}, {shop});
  typeName('Aseo');
  await save();
  await waitFor(() => expect(useInventoryStore.getState().lastCategoryCreated).toMatchObject({name: 'Aseo'}));
  expect(currentRoute()?.name).not.toBe('CategoriesPage');
});

it('can take back a name that was stored without an answer', async () => {
  const {id: categoryId} = await storeCategory('Aseo');
  await renderInApp('EditCategoryPage', {categoryId}, {shop});
  await screen.findByDisplayValue('Aseo');
  failRequests({method: 'PUT', path: '/orchestrator/categories', status: 'drop', afterwards: true, times: 3});
  typeName('Hogar');
  await save('update-category-button');
  await expectToast('Ocurrió un error');
  await settle();

  typeName('Aseo');
  await save('update-category-button');
  await waitFor(async () => expect(await readNames()).toEqual(['Aseo']));
});

it('changes a category, finds its products and deletes it', async () => {
  const {id} = await storeCategory('bebidas');
  await store('Café', {sku: '770A', storeCategoriesId: id});
  await store('Jugo', {storeCategoriesId: id});
  await store('Pan');
  await renderInApp('CategoriesPage', undefined, {shop});
  fireEvent.press(screen.getByRole('button', {name: 'bebidas'}));
  expect(await screen.findByText('Jugo')).toBeVisible();
  expect(screen.queryByText('Pan')).toBeNull();
  expect(screen.getByTestId('update-category-button')).toBeDisabled();

  fireEvent.changeText(screen.getByTestId('search-input'), '770a');
  expect(screen.queryByText('Jugo')).toBeNull();
  expect(screen.getByText('Café')).toBeVisible();
  fireEvent.changeText(screen.getByTestId('search-input'), 'pan');
  expect(screen.getByText('No tienes productos creados en tu inventario con ese nombre')).toBeVisible();

  typeName('Bebidas ');
  // The form counts as saved without a fresh list.
  failRequests({method: 'GET', path: '/orchestrator/categories', status: 400, times: 1});
  await save('update-category-button');
  await expectToast('Cambios guardados con éxito.');
  await waitFor(() => expect(screen.getByTestId('update-category-button')).toBeDisabled());
  expect(await readNames()).toEqual(['Bebidas']);

  // What is saved is no change of the next press any more.
  await shop.put('/orchestrator/categories/update', [{id, name: 'Refrescos'}]);
  fireEvent.press(screen.getByRole('checkbox'));
  await save('update-category-button');
  const list = async () => (await shop.get(`/orchestrator/categories/${shop.store.id}`)).body;
  await waitFor(async () => expect(await list()).toMatchObject([{name: 'Refrescos', isVisible: false}]));
  await screen.findByDisplayValue('Refrescos');

  fireEvent.press(screen.getByTestId('delete-category-button'));
  await screen.findByText('¿Quieres eliminar categoría “Refrescos”?');
  await save('delete-product-button');
  await expectToast('Eliminaste la categoría “Refrescos” con éxito.');
  await expectRoute('CategoriesPage');
  expect(await screen.findByText('No tienes categorías creadas.')).toBeVisible();
});

it('repeats what failed', async () => {
  const {id: categoryId} = await storeCategory('Bebidas');
  await store('Jugo', {storeCategoriesId: categoryId});
  failRequests({path: '/core/v3/products/summary', status: 400, times: 1});
  await renderInApp('EditCategoryPage', {categoryId}, {shop});
  fireEvent.press(screen.getByText('Intentar de nuevo'));
  expect(await screen.findByText('Jugo')).toBeVisible();
});

it('deletes a product, and stays when that is refused', async () => {
  const {id} = await store('Pan');
  const product = {id, productId: id, name: 'Pan', price: 500, cost: 0, stock: 0, storeId: shop.store.id};
  await renderInApp('DeleteProduct', {product: {...product, isVisible: true, isOffline: false}}, {shop});
  failRequests({method: 'DELETE', path: '/orchestrator/product', status: 400, times: 1});
  await save('delete-product-button');
  await expectToast('Ocurrió un error');
  expect(currentRoute()?.name).toBe('DeleteProduct');

  await save('delete-product-button');
  await expectToast('Eliminaste “Pan” con éxito.');
  await expectRoute('Inventory');
  expect((await shop.get(`/core/v1/products/${id}/variants`)).status).toBe(404);
});
