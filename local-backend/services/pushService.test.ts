import {createOutbox} from './outbox';
import {createPushService} from './pushService';

it('stays small and keeps the phones that listen, however many devices strangers register', () => {
  const push = createPushService(createOutbox());
  const listener = jest.fn();
  push.listen('ana', listener);
  for (let count = 0; count < 2_000; count++) push.register();

  expect(push.tokens()).toHaveLength(1_000);
  push.send('ana', {notification: {title: 'Vendiste'}});
  expect(listener).toHaveBeenCalledTimes(1);
});
