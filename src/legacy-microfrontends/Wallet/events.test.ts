/*
 * Checks that eventHandler passes an event on only to the platforms it is given and knows, by
 * spying on two log methods. "constructor" stands for a name that plain objects inherit but that
 * is no platform.
 */
import '@/modules/core/config/initConfig';
import {engagement} from '@/platform/engagement';
import {productAnalytics} from '@/platform/productAnalytics';
import {eventHandler} from './events';

it('sends an event to each platform that is known, and to no other', () => {
  const [analyse, engage] = [jest.spyOn(productAnalytics, 'logEvent'), jest.spyOn(engagement, 'logEvent')];
  const args = {store_id: 's1'};
  eventHandler(['fb', 'constructor' as never, 'braze'], 'wallet_credit_selected', args);
  expect(analyse).not.toHaveBeenCalled();
  expect(engage.mock.calls).toEqual([['wallet_credit_selected', args]]);
  eventHandler(['amplitude'], 'wallet_credit_selected');
  expect(analyse).toHaveBeenCalledTimes(1);
});
