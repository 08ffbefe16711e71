import {identity} from '@/platform/identity';
import {unconfirmedAccount} from './unconfirmedAccount';

jest.mock('@/platform/identity', () => ({identity: {signOut: jest.fn(async () => {})}}));

it('signs an account out whose check the last run of the app did not finish', async () => {
  await unconfirmedAccount.beginCheck();
  await unconfirmedAccount.endCheck();
  await unconfirmedAccount.signOut();
  expect(identity.signOut).not.toHaveBeenCalled();

  await unconfirmedAccount.beginCheck();
  await unconfirmedAccount.signOut();
  await unconfirmedAccount.signOut();
  expect(identity.signOut).toHaveBeenCalledTimes(1);
});
