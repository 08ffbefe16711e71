import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {openShop, renderHookInApp} from '@/testing/renderInApp';
import {useVerifyProductNameExists} from './useVerifyProductNameExists';

afterEach(() => jest.useRealTimers());

it('holds no form back while the back end is slow', async () => {
  const shop = await openShop();
  const {result} = renderHookInApp(() => useVerifyProductNameExists(), {shop});
  jest.spyOn(apiProductsRepository, 'getProducts').mockReturnValue(new Promise(() => {}));
  jest.useFakeTimers();

  const check = result.current.verifyProductNameExists('Pan');
  await jest.advanceTimersByTimeAsync(5000);
  await expect(check).resolves.toBe(false);
});
