/*
 * Saves products through the real form and submit hooks against a test shop, then checks what is
 * stored, which toast appears, which field carries an error and where the app has navigated.
 * openForm stands for the page: it joins the form and the submit handler and returns helpers to
 * fill in, save and read errors. Combinations do not pass through the form, so tests that need
 * them put them into useNewVariantStore before saving. The shop is opened anew for each test,
 * which is why the product lists can be compared as a whole.
 */
import {act, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {useToastStore} from '@/modules/core/toast/useToast';
import {dtoToProduct} from '@/modules/Inventory/repositories/productMappers';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {Product, ProductVariant} from '@/modules/Inventory/types';
import type {ProductFormValues} from '@/modules/Inventory/utils/productFormSchema';
import {failRequests, openShop, renderHookInApp, sentTo, type Shop} from '@/testing/renderInApp';
import {useHandleProductSubmit} from './useHandleProductSubmit';
import {useProductForm} from './useProductForm';

let shop: Shop;
beforeEach(async () => {
  shop = await openShop();
});

const listProducts = async () =>
  (await shop.get(`/core/v3/products/summary?storeId=${shop.store.id}`)).body.data as Product[];
/**
 * Puts a product into the shop without the form and gives it back in the shape that the form
 * takes. The price is 500 unless the product brings its own.
 */
const store = async (product: object) =>
  dtoToProduct((await shop.post('/core/v3/products', {storeId: shop.store.id, price: 500, ...product})).body);
const getToast = () => useToastStore.getState().toast;

/**
 * The id equals the name, so two variants of one test need different names.
 */
const variant = (name: string, changes: Partial<ProductVariant> = {}): ProductVariant => ({
  id: name,
  name,
  price: 900,
  cost: 500,
  stock: 3,
  status: 'enabled',
  attributes: [],
  ...changes,
});

/** A product's form, filled in and saved as on a page. */
function openForm({product, onSuccessNavigation}: {product?: Product; onSuccessNavigation?: () => void} = {}) {
  // Both hooks run in one component, so the submit handler works on the very form whose values and
  // errors the test reads.
  const {result} = renderHookInApp(
    () => {
      const form = useProductForm({product});
      return {form, ...useHandleProductSubmit({form, product, onSuccessNavigation})};
    },
    {shop},
  );
  return {
    result,
    async save(values: Partial<ProductFormValues>) {
      // Sets only the fields that are named and leaves the others, so a second save in a test
      // builds on the first. The act ends before the submit, which lets the form render with the
      // new values first.
      act(() => {
        for (const [name, value] of Object.entries(values)) {
          result.current.form.setValue(name as keyof ProductFormValues, value);
        }
      });
      await act(() => result.current.submitProduct());
    },
    getError: (name: keyof ProductFormValues) => result.current.form.getFieldState(name).error?.message,
  };
}

it('creates a product and leads on', async () => {
  const onSuccessNavigation = jest.fn();
  const {save} = openForm({onSuccessNavigation});
  // The spaces around the name are gone in the stored product, and the fields left out are stored
  // as 0 for cost and stock and as visible.
  await save({name: ' Pan ', price: 600, sku: '770'});
  expect(await listProducts()).toMatchObject([
    {name: 'Pan', price: 600, cost: 0, stock: 0, sku: '770', isVisible: true},
  ]);
  expect(getToast()).toMatchObject({type: 'success', title: 'Creaste “Pan” con éxito.'});
  expect(onSuccessNavigation).toHaveBeenCalledTimes(1);
});

it('stores one product with the last values after a lost answer', async () => {
  const {save, result} = openForm();
  failRequests({method: 'POST', path: '/orchestrator/product/create', status: 'drop', afterwards: true, times: 3});
  await save({name: 'Pan', price: 600, sku: '770'});
  expect(getToast()).toMatchObject({type: 'danger', title: 'Ocurrió un error al crear el producto.'});
  // The form has to keep its values after the failure, as the second save sends only what has
  // changed on top of them.
  expect(result.current.form.getValues()).toMatchObject({name: 'Pan', price: 600});

  // The second try carries other values than the first. The list must still end with a single
  // product, with the new name and price and with the code 770 emptied again.
  await save({name: 'Pan dulce', price: 700, sku: ''});
  expect(await listProducts()).toMatchObject([{name: 'Pan dulce', price: 700, sku: ''}]);
  expect(getToast().title).toBe('Creaste “Pan dulce” con éxito.');
});

it('sends all combinations, and none without a price', async () => {
  const {save} = openForm();
  const {setProductVariants} = useNewVariantStore.getState();
  // M is enabled at the price 0 and blocks the save. L is at 0 too but disabled, which is allowed,
  // so the second try without M goes through.
  setProductVariants([variant('S'), variant('M', {price: 0}), variant('L', {price: 0, status: 'disabled'})]);
  await save({name: 'Camisa', price: 0});
  expect(getToast().title).toMatch(/variantes con precio \$0/);
  expect(await listProducts()).toEqual([]);

  setProductVariants([variant('S'), variant('L', {price: 0, status: 'disabled'})]);
  // An empty object changes no field, so the name Camisa and the price 0 are submitted again. The
  // product itself may cost 0 as long as its enabled combinations have a price.
  await save({});
  const [shirt] = await listProducts();
  expect(shirt?.variants).toMatchObject([
    {name: 'S', status: 'enabled'},
    {name: 'L', status: 'disabled'},
  ]);
  // A successful save empties the working store, so the next product does not start with these
  // combinations.
  expect(useNewVariantStore.getState().productVariants).toEqual([]);
});

it.each(['a new', 'an edited'])('says at the field of %s product that its code is taken', async (kind) => {
  await store({name: 'Sal', sku: '770'});
  // For the edited kind a second product exists before the form opens, which is why the list
  // expected after the refusal holds Pan and Sal and not Sal alone.
  const product = kind === 'an edited' ? await store({name: 'Pan'}) : undefined;
  const {save, getError} = openForm({product});
  await save({name: 'Pan', price: 600, sku: '770'});
  expect(getToast().title).toMatch(/Ya tienes un producto con este código/);
  expect(getError('sku')).toMatch(/Ya tienes un producto con este código/);
  expect((await listProducts()).map(({name}) => name)).toEqual(product ? ['Pan', 'Sal'] : ['Sal']);

  // Only the code changes here. The name and price are still in the form, and the error from
  // before must not block the new save.
  await save({sku: '771'});
  expect((await listProducts())[0]).toMatchObject({name: 'Pan', sku: '771'});
});

it('empties what the user has emptied and keeps what the form does not show', async () => {
  const category = {name: 'Panadería', store_id: shop.store.id};
  const [{id: storeCategoriesId}] = (await shop.post('/orchestrator/categories/create', [category])).body;
  const product = await store({
    name: 'Pan',
    sku: '770',
    storeCategoriesId,
    originId: 2,
    variants: [variant('Grande')],
  });
  expect(product.categoryName).toBe('Panadería');

  const {save} = openForm({product});
  // The combinations are saved from the working store, so the test has to load the product's own
  // into it, as opening the form does not.
  useNewVariantStore.getState().setProductVariants(product.variants!);
  // PAN differs from the stored name only in its case, so the check for taken names must not
  // stumble over the product itself. The emptied category has to arrive as null, while originId,
  // which the form has no field for, stays 2.
  await save({sku: '', category: undefined, name: 'PAN'});
  const [saved] = await listProducts();
  expect(saved).toMatchObject({
    name: 'PAN',
    sku: '',
    storeCategoriesId: null,
    originId: 2,
    variants: product.variants,
  });
  // No onSuccessNavigation was passed, and the app ends up at the inventory.
  expect(navigationRef.getCurrentRoute()?.name).toBe('Inventory');
});

it('saves the product without the picture that failed, and asks for it again', async () => {
  const {save} = openForm();
  // Only the upload fails, so the product is stored all the same and its id is known for the page
  // that asks for the picture again.
  failRequests({path: '/core/assets/upload', status: 503});
  await save({name: 'Pan', price: 600, image: {uri: 'file:///pan.png', type: 'image/png'}});
  const [product] = await listProducts();
  expect(getToast().description).toMatch(/no pudimos guardar la imagen/);
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'EditProductPage'}));
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    productId: product?.id,
    imageError: true,
    // So the picture's format isn't to blame.
    isPictureLost: true,
  });
});

it.each([
  {name: '', price: 5, error: {name: 'Este campo es obligatorio'}},
  {name: 'Miel', price: undefined, error: {price: 'Este campo es obligatorio'}},
  {name: 'Miel', price: 5, stock: -1, error: {stock: 'No puedes ingresar un valor negativo en este campo'}},
  {name: ' arroz', price: 5, error: {name: 'Ya tienes un producto con este nombre. Escribe otro'}},
])('sends nothing while the form says $error', async ({error, ...values}) => {
  // Arroz is there for the last row of the table: " arroz" counts as the same name, so neither
  // case nor a leading space makes a name new. It is also the one product that the list may hold
  // at the end.
  await store({name: 'Arroz'});
  const {save, getError} = openForm();
  await save(values);
  const [[field, message]] = Object.entries(error) as [[keyof ProductFormValues, string]];
  expect(getError(field)).toBe(message);
  expect(await listProducts()).toHaveLength(1);
});

it('checks each name by itself, and lets one pass that it cannot check', async () => {
  await store({name: 'Arroz'});
  const {result, getError} = openForm();
  // Returns the promise of the check without waiting for it, so that several names can be typed
  // while earlier checks are still running.
  const typeName = (name: string) => {
    act(() => result.current.form.setValue('name', name));
    return result.current.form.trigger('name');
  };
  // Arroz is taken, but Arroz b is typed last and is free, so the result for the overtaken name
  // must not remain as the error. Arro is overtaken before any search for it goes out.
  await act(() => Promise.all([typeName('Arro'), typeName('Arroz'), typeName('Arroz b')]));
  expect(getError('name')).toBeUndefined();
  expect(sentTo(`GET /orchestrator/product/find/?storeId=${shop.store.id}&search=Arro`)).toEqual([]);
  // The other way round: the free name is overtaken by the taken one, and the error has to show.
  await act(() => Promise.all([typeName('Miel'), typeName('Arroz')]));
  expect(getError('name')).toMatch(/Ya tienes/);

  // With the search answering 503, even a name that is taken passes, so a failed lookup does not
  // keep the user from saving.
  failRequests({path: '/orchestrator/product/find', status: 503});
  await act(() => typeName('arroz'));
  expect(getError('name')).toBeUndefined();
});
