/*
 * Walks the paginated product list through a whole visit: a search, a failed page with a retry,
 * the last page, a refresh in the background and a full reload. The steps build on each other, as
 * each count of rows follows from the one before.
 */
import {act, waitFor} from '@testing-library/react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';
import {network} from '@/testing/network';
import {failRequests, openShop, renderHookInApp, server} from '@/testing/renderInApp';
import {useGetPaginatedProducts} from './useGetPaginatedProducts';

it('loads page after page of what was searched for, and goes on after a failure', async () => {
  const shop = await openShop();
  // Makes 41 products, from 10 to 50, that match the search. They fill two pages of 20 and leave
  // one row for a third.
  for (let count = 10; count < 51; count++) {
    await shop.post('/core/v3/products', {storeId: shop.store.id, name: `Galleta ${count}`, price: 500});
  }
  await shop.post('/core/v3/products', {storeId: shop.store.id, name: 'Pan', price: 500});
  useInventoryStore.getState().setSearch('galleta');
  const {result} = renderHookInApp(useGetPaginatedProducts, {shop});
  const expectCount = (count: number) => waitFor(() => expect(result.current.products).toHaveLength(count));
  await expectCount(20);

  failRequests({path: '/core/v3/products/summary', status: 503});
  act(() => void result.current.loadMoreProducts?.());
  await waitFor(() => expect(result.current.hasMoreFailed).toBe(true));
  // After a failure there is no function to load more, so scrolling cannot repeat the request;
  // only tryMoreAgain goes on.
  expect(result.current.loadMoreProducts).toBeUndefined();
  server.backend.switches.restore();
  act(() => result.current.tryMoreAgain());
  await expectCount(40);

  act(() => void result.current.loadMoreProducts?.());
  await expectCount(41);
  expect(result.current.loadMoreProducts).toBeUndefined();

  // Coming back to the tab costs one request, and all rows stay.
  await shop.post('/core/v3/products', {storeId: shop.store.id, name: 'Galleta 00', price: 500});
  const countRequests = () => network.sent.filter(({address}) => /products\/summary/.test(address)).length;
  const before = countRequests();
  // Three pages are loaded by now, yet refreshing them may cost a single request. The new product
  // raises the 41 rows to 42.
  await act(() => queryClient.invalidateQueries({queryKey: ['get-products']}));
  expect(countRequests()).toBe(before + 1);
  await expectCount(42);
  expect(new Set(result.current.products.map(({name}) => name))).toContain('Galleta 00');

  // Unlike the refresh above, refetch starts over and leaves just the first page of 20.
  await act(() => result.current.refetch());
  await expectCount(20);
});
