/*
 * Runs useGetVariants inside the app against a test shop and checks what its answers do to the
 * working store. The tests drive the store through choose and edit, wait for the hook to show the
 * result, and then look at the hook or the store. Between them they cover a second product with
 * the same options, a change made during a request, and a stored product that must stay as it was.
 * The shop and its size attribute are made anew before each test.
 */
import {act, waitFor} from '@testing-library/react-native';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {ProductVariant, StoreAttribute} from '@/modules/Inventory/types';
import {answerWith, openShop, renderHookInApp, sentTo, type Shop} from '@/testing/renderInApp';
import {useGetVariants} from './useGetVariants';

/**
 * Called anew at each use, since getState gives the state of that moment and an object kept from
 * earlier would go stale.
 */
const store = useNewVariantStore.getState;
let shop: Shop;
let size: StoreAttribute;
beforeEach(async () => {
  shop = await openShop();
  const attribute = {name: 'Talla', options: [{value: 'S'}, {value: 'M'}]};
  size = (await shop.put(`/core/store-attributes/stores/${shop.store.id}?forceBy=name`, attribute)).body;
});

/**
 * Starts a new product with the options S and M. The reset has to come first, as it would
 * otherwise wipe the price and the attribute.
 */
const choose = (price: number) =>
  act(() => {
    store().reset();
    store().setProductPrice(price);
    store().setSavedAttribute(size);
  });
const edit = (name: string, changes: Partial<ProductVariant>) =>
  act(() => {
    // Ids are given out when an answer arrives, so a test can only know a combination by its name.
    // A name that is not there leads to an update with an empty id.
    const {id = ''} = store().productVariants.find((variant) => variant.name === name) ?? {};
    return store().updateProductVariant(id, changes);
  });

it('gives each product combinations of its own, also when they come from the same options and price', async () => {
  const {result} = renderHookInApp(() => useGetVariants(), {shop});
  await waitFor(() => expect(result.current.isEmpty).toBe(true));

  choose(900);
  await waitFor(() => expect(result.current.variantsWithOutDeleted).toHaveLength(2));
  await edit('S', {stock: 5, status: 'disabled'});
  expect(result.current.deletedVariants).toMatchObject([{name: 'S', price: 900, stock: 5}]);
  const {productIds} = store();

  // Price and options equal those of the first product, so flowId is the only part of the query
  // key that can tell the two apart.
  choose(900);
  await waitFor(() => expect(result.current.variantsWithOutDeleted).toHaveLength(2));
  expect(store().productVariants).toMatchObject([
    {name: 'S', stock: 0},
    {name: 'M', stock: 0},
  ]);
  // No id of the first product may turn up again, or a change to one product could reach the
  // other.
  expect(store().productIds.filter((id) => productIds.includes(id))).toEqual([]);
});

it('keeps what is changed while an answer is on its way', async () => {
  const {result} = renderHookInApp(() => useGetVariants(), {shop});
  choose(900);
  await waitFor(() => expect(result.current.variantsWithOutDeleted).toHaveLength(2));

  const address = `POST /core/store-attributes/stores/${shop.store.id}/product-variants/generate`;
  // The promise's executor runs at once and sets answer, so the test can hold the response back
  // until it has made its edit.
  let answer!: (variants: object[]) => void;
  answerWith({[address]: [{data: new Promise((resolve) => (answer = resolve))}]});
  const before = store().productVariants;
  const asked = sentTo(address).length;
  act(() => void result.current.refetch());
  await waitFor(() => expect(sentTo(address)).toHaveLength(asked + 1));
  await edit('M', {price: 1200});
  // The answer still carries M at 900, the price from before the edit, and adds an L without an
  // id. The store has to keep 1200 for M and give L an id.
  await act(async () => answer([...before, {...before[0], id: undefined, name: 'L'}]));

  await waitFor(() => expect(store().productVariants).toHaveLength(3));
  expect(store().productVariants).toMatchObject([{price: 900}, {price: 1200}, {name: 'L', id: expect.any(String)}]);
});

it('leaves a stored product as it is when its variants are only looked at', async () => {
  const {result} = renderHookInApp(() => useGetVariants(), {shop});
  choose(900);
  await waitFor(() => expect(result.current.variantsWithOutDeleted).toHaveLength(2));
  // One stored variant has the price 0 and is disabled, the other keeps its price, and both get
  // new ids. With the product's price set to 900 below, a default written over the 0 would show in
  // the last comparison.
  const [first, second] = store().productVariants;
  const stored = [
    {...first!, id: 'stored', price: 0, status: 'disabled' as const},
    {...second!, id: 'too'},
  ];

  act(() => {
    store().reset();
    store().setSavedAttribute(size);
    store().setProductVariants(stored);
    store().setProductPrice(900);
    store().setProductCost(500);
  });
  await waitFor(() => expect(result.current).toMatchObject({isLoading: false, isEmpty: false}));
  expect(store().productVariants).toEqual(stored);
});
