/*
 * Checks that a layout request is rejected after 2000 ms without a token, and that a token
 * arriving later sends nothing.
 */
import {Auth} from '@/modules/core/session/Auth';
import {network} from '@/testing/network';
import {homeService} from './homeService';

it('sends nothing any more once it has given up waiting for the token', async () => {
  jest.useFakeTimers();
  let renew: (token: string) => void = () => {};
  jest.spyOn(Auth, 'getToken').mockReturnValue(new Promise((resolve) => (renew = resolve)));
  const asking = homeService.getSDUIHome({queryParams: {}});
  // Attached before the clock moves, so that the rejection already has a handler when it happens.
  const refusal = expect(asking).rejects.toThrow('2000 ms');
  await jest.advanceTimersByTimeAsync(2000);
  await refusal;

  renew('token');
  await jest.advanceTimersByTimeAsync(2000);
  expect(network.sent).toEqual([]);
  jest.useRealTimers();
});
