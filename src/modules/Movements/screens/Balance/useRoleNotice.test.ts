/*
 * Tests when the notice is due by storing a date before the hook renders, and that closing it
 * outlasts a fresh render. The hook reads storage asynchronously, so each check comes after a
 * wait.
 */
import {subWeeks} from 'date-fns/subWeeks';
import {ROLE} from '@/modules/core/tables/roles';
import {getWeekStart} from '@/modules/Movements/utils/weeks';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {openShop, renderHookInApp, settle, type Shop} from '@/testing/renderInApp';
import {useRoleNotice} from './useRoleNotice';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

/**
 * Without the wait, showAlertLabel would still be undefined and match neither true nor false.
 */
async function open(userType: ROLE = ROLE.OWNER) {
  const {result} = renderHookInApp(useRoleNotice, {shop, session: {userType}});
  await settle();
  return result;
}

// The cut-off JSON must end in a hidden notice, unlike an empty storage, which shows it.
it.each([
  {closed: 'never', stored: undefined, isShown: true},
  {closed: 'last week', stored: JSON.stringify({dateWeek: subWeeks(getWeekStart(), 1)}), isShown: true},
  {closed: 'this week', stored: JSON.stringify({dateWeek: getWeekStart()}), isShown: false},
  {closed: 'at an unreadable date', stored: '{"dateWeek', isShown: false},
])('shows: $isShown, when it was closed $closed', async ({stored, isShown}) => {
  if (stored) await keyValueStorage.setItem('dateWeek', stored);
  expect((await open()).current.showAlertLabel).toBe(isShown);
});

it('stays closed for the week', async () => {
  const notice = await open(ROLE.EMPLOYEE_LIMITED);
  expect(notice.current.alertLabel).toBe('Solo puedes ver los movimientos que tú registraste.');

  notice.current.onCloseAlert();
  await settle();
  expect(notice.current.showAlertLabel).toBe(false);
  // This second render starts with new state, so the answer can only come from storage.
  expect((await open()).current.showAlertLabel).toBe(false);
});
