import {act, waitFor} from '@testing-library/react-native';
import {openShop, renderHookInApp} from '@/testing/renderInApp';
import {useGetProduct} from './useGetProduct';

it('keeps the category through a new name, and gives what is in stock now', async () => {
  const shop = await openShop();
  const category = {name: 'bebidas', store_id: shop.store.id};
  const [{id: storeCategoriesId}] = (await shop.post('/orchestrator/categories/create', [category])).body;
  const jam = {storeId: shop.store.id, name: 'Jugo', price: 500, stock: 3, storeCategoriesId};
  const {id: productId} = (await shop.post('/core/v3/products', jam)).body;

  const open = () => renderHookInApp(() => useGetProduct({productId}), {shop}).result;
  const first = open();
  await waitFor(() => expect(first.current).toMatchObject({isFresh: true, product: {categoryName: 'bebidas'}}));

  await shop.put('/orchestrator/categories/update', [{id: storeCategoriesId, name: 'Bebidas frías'}]);
  await shop.patch(`/core/v3/products/${productId}`, {name: 'Jugo', stock: 2});
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  const second = open();
  expect(second.current).toMatchObject({isFresh: false, product: {stock: 3}});
  await waitFor(() => expect(second.current.isFresh).toBe(true));
  expect(second.current.product).toMatchObject({stock: 2, storeCategoriesId});
});
