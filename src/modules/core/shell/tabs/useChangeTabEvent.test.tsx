import {act} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {productAnalytics} from '@/platform/productAnalytics';
import {currentRoute, openShop, renderInApp} from '@/testing/renderInApp';

it('tells when somebody comes home, and from where', async () => {
  const logEvent = jest.spyOn(productAnalytics, 'logEvent');
  await renderInApp('DetailBanner', {title: 'Café'}, {shop: await openShop()});

  const tour = ['Home', 'Inventory', 'Home', 'Balance', 'Home', 'Debts', 'Inventory', 'DetailBanner', 'Home'] as const;
  for (const name of tour) {
    act(() => navigationRef.navigate(name));
    expect(currentRoute()?.name).toBe(name);
  }

  expect(logEvent.mock.calls.filter(([name]) => name === 'navbar_tab_opened').map(([, origin]) => origin)).toEqual([
    {button: 'home'},
    {button: 'home', origin_page: 'balance'},
    {button: 'home', origin_page: 'debts'},
  ]);
});
