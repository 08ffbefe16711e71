/*
 * Checks that only a check left open leads to a sign-out at the next start.
 */
import {identity} from '@/platform/identity';
import {unconfirmedAccount} from './unconfirmedAccount';

it('signs an account out whose check the last run of the app did not finish', async () => {
  const signOut = jest.spyOn(identity, 'signOut');
  await unconfirmedAccount.beginCheck();
  await unconfirmedAccount.endCheck();
  await unconfirmedAccount.signOut();
  expect(signOut).not.toHaveBeenCalled();

  await unconfirmedAccount.beginCheck();
  await unconfirmedAccount.signOut();
  // The call before removed the mark, so this one does nothing.
  await unconfirmedAccount.signOut();
  expect(signOut).toHaveBeenCalledTimes(1);
});
