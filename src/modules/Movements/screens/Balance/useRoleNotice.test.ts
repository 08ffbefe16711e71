import '@/modules/core/language/addSignedInTexts';
import {act, renderHook} from '@testing-library/react-native';
import {subWeeks} from 'date-fns/subWeeks';
import {ROLE} from '@/modules/core/tables/roles';
import {getWeekStart} from '@/modules/Movements/utils/weeks';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {useRoleNotice} from './useRoleNotice';

const mockSession = {userType: 1};
jest.mock('@/modules/core/session/SessionContext', () => ({useSession: () => mockSession}));

const settle = () => act(() => new Promise((settled) => setTimeout(settled)));

async function open() {
  const {result} = renderHook(useRoleNotice);
  await settle();
  return result;
}

beforeEach(() => keyValueStorage.clear());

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
  mockSession.userType = ROLE.EMPLOYEE_LIMITED;
  const notice = await open();
  expect(notice.current.alertLabel).toBe('Solo puedes ver los movimientos que tú registraste.');

  notice.current.onCloseAlert();
  await settle();
  expect(notice.current.showAlertLabel).toBe(false);
  expect((await open()).current.showAlertLabel).toBe(false);
});
