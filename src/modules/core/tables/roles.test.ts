import {getAllowedActions} from './permissions';
import {RESTRICTION, ROLE, ROLE_MAP} from './roles';

test('roles and restrictions can be looked up both ways', () => {
  expect([ROLE.COOK, ROLE[6], 5 in ROLE]).toEqual([6, 'COOK', false]);
  expect(RESTRICTION[11]).toBe('EDIT_STORE');
  expect(ROLE_MAP.get(ROLE.EMPLOYEE_LIMITED)?.defaultRestrictions).toEqual([8, 9, 11, 10, 3, 4, 5, 6, 7]);
});

test.each([
  {permissions: undefined, allowed: []},
  {permissions: ['CREATE_SALES_AND_SPENCES'], allowed: ['isAllowedCreateSale', 'isAllowedCreateDebt']},
  {permissions: ['DOWNLOAD_BALANCE_REPORT'], allowed: ['isAllowedDownloadBalance']},
])('the permissions $permissions allow $allowed', ({permissions, allowed}) => {
  const actions = Object.entries(getAllowedActions(permissions));
  expect(actions.filter(([, isAllowed]) => isAllowed).map(([name]) => name)).toEqual(allowed);
});
