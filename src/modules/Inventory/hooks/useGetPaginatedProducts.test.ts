import {act, waitFor} from '@testing-library/react-native';
import {useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';
import {failRequests, openShop, renderHookInApp, server} from '@/testing/renderInApp';
import {useGetPaginatedProducts} from './useGetPaginatedProducts';

it('loads page after page of what was searched for, and goes on after a failure', async () => {
  const shop = await openShop();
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
  expect(result.current.loadMoreProducts).toBeUndefined();
  server.backend.switches.restore();
  act(() => result.current.tryMoreAgain());
  await expectCount(40);

  act(() => void result.current.loadMoreProducts?.());
  await expectCount(41);
  expect(result.current.loadMoreProducts).toBeUndefined();

  await act(() => result.current.refetch());
  await expectCount(20);
});
