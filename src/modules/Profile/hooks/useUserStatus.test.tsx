import {act} from '@testing-library/react-native';
import {UserStatus} from '@/modules/Profile/repositories/getUserStatus';
import {answerWith, currentRoute, openShop, renderHookInApp, sentTo, type Shop} from '@/testing/renderInApp';
import {useUserStatus} from './useUserStatus';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

it.each([
  {name: 'an active user', answer: {data: {id: UserStatus.ACTIVE}}, isAllowed: true},
  {name: 'a blocked user', answer: {data: {id: UserStatus.BLOCKED}}, isAllowed: true},
  {name: 'a suspended user', answer: {data: {id: UserStatus.SUSPENDED}}, isAllowed: false},
  {name: 'anybody without an answer', answer: {status: 500}, isAllowed: true},
  {name: 'anybody after an empty answer', answer: {status: 200}, isAllowed: true},
])('lets $name pass: $isAllowed', async ({answer, isAllowed}) => {
  const address = `GET /orchestrator/users/user-status/${shop.userId}`;
  // What the first check has found doesn't count.
  answerWith({[address]: [{data: {id: UserStatus.ACTIVE}}, answer]});
  const {result} = renderHookInApp(() => useUserStatus(), {shop});
  await act(() => result.current.loadUserStatus());
  const open = jest.fn();

  const press = result.current.createSuspendedHandler(open);
  await act(() => Promise.all([press('Tienda Sol'), press('Tienda Sol')]));

  expect(open.mock.calls).toEqual(isAllowed ? [['Tienda Sol']] : []);
  expect(currentRoute()?.name === 'ErrorSuspendedAccount').toBe(!isAllowed);
  expect(result.current.isSuspendedUser).toBe(!isAllowed);
  expect(sentTo(address).length).toBeGreaterThan(1);
});
