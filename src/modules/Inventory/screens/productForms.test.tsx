import {StackActions} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {apiAssetsRepository} from '@/modules/core/forms/ImageSelector/apiAssetsRepository';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {useToastStore} from '@/modules/core/toast/useToast';
import {useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {Product, ProductVariant} from '@/modules/Inventory/types';
import {useFeatureOnboardingStore} from '@/modules/Onboarding/hooks/useFeatureOnboardingStore';
import {photos} from '@/platform/photos';
import {
  currentRoute,
  expectRoute,
  failRequests,
  openShop,
  pressEnabled,
  renderInApp,
  type Shop,
} from '@/testing/renderInApp';
// The routes load them only when they open, which takes its time here.
import './CreateProductPage/CreateProductWithVariants';
import './EditProductPage/EditProductPage';

let shop: Shop;
beforeEach(async () => {
  shop = await openShop();
});

const store = async (product: object): Promise<Product> =>
  (await shop.post('/core/v3/products', {storeId: shop.store.id, price: 500, ...product})).body;
const read = async (id: string) =>
  (await shop.get(`/core/v1/products/${id}/variants`)).body as Product & {notes?: string};
const listProducts = async (): Promise<Product[]> =>
  (await shop.get(`/core/v3/products/summary?storeId=${shop.store.id}`)).body.data;

const openEditPage = async (id: string) => {
  await renderInApp('EditProductPage', {productId: id}, {shop});
  await screen.findByTestId('product-name-input');
};
const type = (field: string, text: string) => {
  const input = screen.getByTestId(field);
  fireEvent(input, 'focus');
  fireEvent.changeText(input, text);
  fireEvent(input, 'blur');
};

it('opens a product as it is by now, and takes back nothing that was done meanwhile', async () => {
  const {id} = await store({name: 'Pan', stock: 10});
  const sellAndRaise = async () => {
    const {name, stock, price} = await read(id);
    await shop.patch(`/core/v3/products/${id}`, {name, stock: stock - 1, price: price + 50});
  };
  await openEditPage(id);
  expect(screen.getByTestId('stock-input')).toHaveDisplayValue('10');

  await sellAndRaise();
  type('product-description-input', 'Recién horneado');
  await pressEnabled('Guardar cambios');
  await expectRoute('Inventory');
  expect(await read(id)).toMatchObject({stock: 9, price: 550, notes: 'Recién horneado'});

  await sellAndRaise();
  act(() => navigationRef.navigate('EditProductPage', {productId: id}));
  await waitFor(() => expect(screen.getByTestId('stock-input')).toHaveDisplayValue('8'));
});

it('shows that a product has no category any more once its sheet was cancelled', async () => {
  const category = {name: 'Panadería', store_id: shop.store.id};
  const [{id: storeCategoriesId}] = (await shop.post('/orchestrator/categories/create', [category])).body;
  const {id} = await store({name: 'Pan', stock: 10, storeCategoriesId});
  await openEditPage(id);
  expect(await screen.findByText('Panadería')).toBeVisible();
  fireEvent.press(screen.getByTestId('product-category-input'));
  await pressEnabled('Cancelar');
  expect(screen.queryByText('Panadería')).not.toBeOnTheScreen();
  await pressEnabled('Guardar cambios');
  await expectRoute('Inventory');
  expect((await read(id)).storeCategoriesId).toBeFalsy();
});

it('changes the price of what was sold below zero, but lets nobody type such a stock', async () => {
  const {id} = await store({name: 'Pan', stock: -2});
  await openEditPage(id);
  type('product-price-input', '600');
  type('stock-input', '-1');
  expect(await screen.findByText('No puedes ingresar un valor negativo en este campo')).toBeVisible();
  expect(screen.getByRole('button', {name: 'Guardar cambios'})).toBeDisabled();
  type('stock-input', '-2');
  await pressEnabled('Guardar cambios');
  await expectRoute('Inventory');
  expect(await read(id)).toMatchObject({price: 600, stock: -2});
});

it('corrects a stock whose answer was lost, also back to the first one', async () => {
  const {id} = await store({name: 'Pan', stock: 10});
  await openEditPage(id);
  type('stock-input', '4');
  failRequests({method: 'PATCH', path: '/core/v3/products', status: 'drop', afterwards: true, times: 3});
  await pressEnabled('Guardar cambios');
  await waitFor(() => expect(useToastStore.getState().toast.type).toBe('danger'));

  await shop.patch(`/core/v3/products/${id}`, {name: 'Pan', stock: 3});
  type('stock-input', '10');
  await pressEnabled('Guardar cambios');
  await expectRoute('Inventory');
  expect(await read(id)).toMatchObject({stock: 9});
  expect(useToastStore.getState().toast.description).toBe('Mientras tanto hubo movimientos. Ahora hay 9.');
});

it('says what another phone has typed, and takes the next press', async () => {
  const {id} = await store({name: 'Pan', sku: '770'});
  await openEditPage(id);
  await shop.patch(`/core/v3/products/${id}`, {name: 'Pan dulce', price: 550, sku: '771'});
  type('product-price-input', '600');
  await pressEnabled('Guardar cambios');
  await waitFor(() => expect(useToastStore.getState().toast.description).toMatch(/Ahora dice: \$\s*550\./));
  expect(screen.getByTestId('product-price-input')).toHaveDisplayValue('$ 600');

  await pressEnabled('Guardar cambios');
  await expectRoute('Inventory');
  expect(await read(id)).toMatchObject({name: 'Pan dulce', price: 600, sku: '771'});
});

it('knows a size by its options that both phones have added', async () => {
  const size = (value: string, price: number, stock = 0) => ({
    name: value,
    price,
    stock,
    status: 'enabled' as const,
    attributes: [{attributeId: 'size', attributeOptionId: value, name: 'Talla', value}],
  });
  const {id, variants = []} = await store({name: 'Camisa', variants: [size('S', 500)]});
  await openEditPage(id);
  act(() => {
    const {setProductIds, setProductVariants} = useNewVariantStore.getState();
    setProductIds('new');
    setProductVariants([...variants, {...size('M', 600), id: 'new', cost: 0}]);
  });
  await shop.patch(`/core/v3/products/${id}`, {name: 'Camisa', variants: [...variants, size('M', 650, 4)]});

  await pressEnabled('Guardar cambios');
  await waitFor(() => expect(useToastStore.getState().toast.description).toMatch(/Ahora dice: \$\s*650/));
  await pressEnabled('Guardar cambios');
  await expectRoute('Inventory');
  expect((await read(id)).variants).toMatchObject([size('S', 500), size('M', 600, 4)]);
});

it('adds what was counted in the sheet to what was sold meanwhile', async () => {
  const {id} = await store({name: 'Pan', stock: 10});
  await renderInApp('UpdateStock', {productId: id}, {shop});
  fireEvent.press(await screen.findByRole('button', {name: 'Aumentar'}));
  await shop.patch(`/core/v3/products/${id}`, {name: 'Pan dulce', stock: 7});
  await pressEnabled('Actualizar unidades');
  await waitFor(async () => expect(await read(id)).toMatchObject({name: 'Pan dulce', stock: 8}));
  expect(useToastStore.getState().toast.description).toMatch(/Ahora hay 8/);
});

it('takes the units along that were counted before, and knows when the product is gone', async () => {
  const {id} = await store({name: 'Pan', stock: 10});
  await renderInApp('UpdateStock', {productId: id}, {shop});
  fireEvent.press(await screen.findByRole('button', {name: 'Aumentar'}));
  await pressEnabled('Editar producto');
  await waitFor(() => expect(screen.getByTestId('stock-input')).toHaveDisplayValue('11'));
  type('product-cost-input', '300');
  await pressEnabled('Guardar cambios');
  await expectRoute('Inventory');
  expect(await read(id)).toMatchObject({stock: 11, cost: 300});

  await shop.delete('/orchestrator/product/delete-with-validation', [id]);
  act(() => navigationRef.navigate('UpdateStock', {productId: id}));
  expect(await screen.findByText('Este producto ya no existe')).toBeOnTheScreen();
});

it('says what is wrong with a stock that was counted up from below zero, but not far enough', async () => {
  const {id} = await store({name: 'Pan', stock: -3});
  await renderInApp('EditProductPage', {productId: id, counted: {[id]: 1}}, {shop});
  await waitFor(() => expect(screen.getByTestId('stock-input')).toHaveDisplayValue('-2'));
  expect(await screen.findByText('No puedes ingresar un valor negativo en este campo')).toBeVisible();
});

it('holds a product with combinations together', async () => {
  const variants: Partial<ProductVariant>[] = ['S', 'M'].map((size) => ({
    name: size,
    price: 900,
    stock: 3,
    status: size === 'S' ? 'enabled' : 'disabled',
    attributes: [{attributeId: 'size', attributeOptionId: size, name: 'Talla', value: size}],
  }));
  const shirt = await store({name: 'Camisa', variants});
  await openEditPage(shirt.id);
  expect(screen.queryByTestId('product-price-input')).toBeNull();
  expect(screen.getByRole('button', {name: 'Guardar cambios'})).toBeDisabled();
  expect(useNewVariantStore.getState().savedAttributes).toMatchObject([
    {id: 'size', name: 'Talla', options: [{value: 'S'}, {value: 'M'}]},
  ]);

  // What new combinations cost.
  expect(useNewVariantStore.getState().productPrice).toBe(900);

  act(() => void useNewVariantStore.getState().updateProductVariant(shirt.variants![0]!.id, {price: 950}));
  await pressEnabled('Guardar cambios');
  await expectRoute('Inventory');
  expect((await read(shirt.id)).variants).toMatchObject([{price: 950}, {name: 'M', status: 'disabled'}]);
});

it('counts a product whose options were all deleted like any other', async () => {
  const {id} = await store({name: 'Camisa', stock: 1, variants: [{name: 'S', price: 900, status: 'disabled'}]});
  await renderInApp('UpdateStock', {productId: id}, {shop});
  fireEvent.press(await screen.findByRole('button', {name: 'Disminuir'}));
  await pressEnabled('Actualizar unidades');
  await waitFor(async () => expect(await read(id)).toMatchObject({stock: 0, variants: [{name: 'S'}]}));
});

it('leaves an empty form at once, whatever was looked at before', async () => {
  useNewVariantStore.getState().setProductVariants([{name: 'S', price: 900} as ProductVariant]);
  await renderInApp('CreateProductPage', undefined, {shop});
  act(() => navigationRef.goBack());
  expect(currentRoute()?.name).toBe('Home');
});

it('loses what was typed only when the user says so', async () => {
  await renderInApp('CreateProductPage', undefined, {shop});
  // Once a field was left, each change in it is judged before the form tells of it.
  await act(async () => void fireEvent(screen.getByTestId('product-name-input'), 'blur'));
  type('product-name-input', 'Pan');
  act(() => navigationRef.goBack());
  await pressEnabled('Cancelar');
  expect(screen.getByTestId('product-name-input')).toHaveDisplayValue('Pan');
  act(() => navigationRef.goBack());
  await pressEnabled('Salir sin guardar');
  await expectRoute('Home');
});

it('takes a new category from the form that asked for it', async () => {
  useInventoryStore.getState().setLastCategoryCreated({id: 'old', name: 'De otro producto'});
  await renderInApp('CreateProductPage', undefined, {shop});
  expect(screen.queryByText('De otro producto')).toBeNull();

  fireEvent.press(screen.getByText('Selecciona una opción'));
  expect(screen.getByText('No tienes categorías creadas')).toBeVisible();
  await pressEnabled('Crear nueva categoría');
  fireEvent.changeText(await screen.findByTestId('category-name-input'), 'Panadería');
  await pressEnabled('Crear categoría');
  await expectRoute('CreateProductPage');
  type('product-name-input', 'Pan');
  type('product-price-input', '500');
  await pressEnabled('Crear producto');
  await waitFor(async () => expect(await listProducts()).toMatchObject([{name: 'Pan', categories: 'Panadería'}]));
});

it('asks for another picture after one that could not be stored', async () => {
  const {id} = await store({name: 'Pan', imageUrl: 'https://pictures.example/pan.png'});
  await renderInApp('EditProductPage', {productId: id, imageError: true}, {shop});
  const tile = await screen.findByRole('button', {name: 'Inténtalo nuevamente'});
  expect(screen.queryByTestId('image-selector-image')).toBeNull();
  expect(screen.getByText(/El formato de la imagen no es compatible/)).toBeVisible();

  fireEvent.press(tile);
  expect(await screen.findByText('Subir desde mi galería')).toBeVisible();
  expect(currentRoute()?.params).toMatchObject({imageError: false});
  expect(screen.getByRole('button', {name: 'Guardar cambios'})).toBeDisabled();
});

it("takes up to three pictures, of which the first is the product's", async () => {
  const pick = jest.spyOn(photos, 'pick');
  const save = jest.spyOn(apiAssetsRepository, 'saveAsset').mockResolvedValue('https://pictures.example/1.png');
  await renderInApp('CreateProductPage', {isMainFlow: true}, {shop, flags: {app_multi_image_feature: true}});
  for (const number of [1, 2, 3]) {
    const tiles = screen.getAllByTestId('image-selector-button');
    expect(tiles).toHaveLength(number);
    pick.mockResolvedValueOnce({uri: `file:///${number}.png`, type: 'image/png', fileName: ''});
    fireEvent.press(tiles.at(-1)!);
    await pressEnabled('Subir desde mi galería');
  }
  expect(screen.getAllByTestId('image-selector-image')).toHaveLength(3);

  type('product-name-input', 'Pan');
  type('product-price-input', '500');
  await pressEnabled('Crear producto');
  await expectRoute('Inventory');
  expect(save).toHaveBeenCalledTimes(1);
  expect(save.mock.calls[0]![0]).toMatchObject({uri: 'file:///1.png'});
});

it('tells once of variants', async () => {
  const hint = 'Crea tallas, colores, tamaños, entre otros.';
  await renderInApp('CreateProductPage', undefined, {shop});
  expect(await screen.findByText(hint)).toBeVisible();
  fireEvent(screen.getByTestId('product-name-input'), 'startShouldSetResponderCapture');
  expect(screen.queryByText(hint)).toBeNull();
  act(() => navigationRef.dispatch(StackActions.replace('CreateProductPage')));
  await waitFor(() => expect(screen.getAllByTestId('product-name-input')).toHaveLength(1));
  expect(screen.queryByText(hint)).toBeNull();
});

it('takes a first product along to the full page', async () => {
  await renderInApp('CreateProductDrawer', undefined, {shop});
  type('product-name-input', 'Pan');
  type('product-price-input', '500');
  await pressEnabled('Cerrar');
  await pressEnabled('Cancelar');
  await pressEnabled('Ir a opciones avanzadas');
  await expectRoute('CreateProductPage');
  await waitFor(() => expect(screen.getByTestId('save-product-button')).toBeEnabled());
  expect(screen.getAllByTestId('product-name-input').at(-1)).toHaveDisplayValue('Pan');
  expect(screen.getAllByTestId('product-price-input').at(-1)).toHaveDisplayValue(/500/);
  expect(useFeatureOnboardingStore.getState().isAdvancedProductCreation).toBe(true);
});

it('creates a first product in place', async () => {
  await renderInApp('CreateProductDrawer', undefined, {shop});
  type('product-name-input', 'Pan');
  type('product-price-input', '500');
  type('stock-input', '2,5');
  await pressEnabled('Crear producto');
  await expectRoute('Home');
  expect(await listProducts()).toMatchObject([{name: 'Pan', price: 500, stock: 2.5}]);
});

it('counts a product that was created in the inventory as the first task of a new owner', async () => {
  const {setNewOnboardingUser, getUserData} = useFeatureOnboardingStore.getState();
  setNewOnboardingUser(shop.userId, true);
  await renderInApp('CreateProductPage', {isMainFlow: true}, {shop});
  type('product-name-input', 'Pan');
  type('product-price-input', '500');
  await pressEnabled('Crear producto');
  await expectRoute('CreateProductSuccessDrawer');
  expect(getUserData(shop.userId).completedTasks.create_product).toBe(true);
});

it('suggests a price', async () => {
  await renderInApp('CreateProductPage', undefined, {shop});
  await pressEnabled('Calcular precio de venta');
  const apply = () => screen.getByRole('button', {name: 'Aplicar precio'});
  type('price-calculator-cost-input', '0');
  expect(await screen.findByText('El costo debe ser mayor a 0')).toBeVisible();
  type('price-calculator-margin-input', '12,5');
  expect(apply()).toBeDisabled();
  type('price-calculator-cost-input', '20.000');
  expect(await screen.findByText('$22.500')).toBeVisible();
  await pressEnabled('Aplicar precio');

  await waitFor(() => expect(screen.getByTestId('product-price-input')).toHaveDisplayValue('$ 22.500'));
  expect(screen.getByTestId('product-cost-input')).toHaveDisplayValue('$ 20.000');
  expect(useNewVariantStore.getState()).toMatchObject({productPrice: 22_500, productCost: 20_000});
});

it('asks a restaurant neither for codes nor for a stock', async () => {
  shop = await openShop({type: 'restaurant'});
  await renderInApp('CreateProductPage', {isMainFlow: true}, {shop});
  expect(screen.queryByTestId('sku-input')).toBeNull();
  expect(screen.queryByTestId('stock-input')).toBeNull();
  type('product-name-input', 'Sopa');
  type('product-price-input', '9000');
  await pressEnabled('Crear producto');
  await expectRoute('Inventory');
  expect(await listProducts()).toMatchObject([{name: 'Sopa', isVisible: false}]);

  await renderInApp('CreateProductDrawer', undefined, {shop});
  expect(screen.getByTestId('product-name-input')).toBeVisible();
  expect(screen.queryByTestId('stock-input')).toBeNull();
});
