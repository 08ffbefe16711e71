import '@/modules/core/language/i18n';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit/theme';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {appState} from '@/platform/appState';
import {CalendarTab} from './CalendarTab';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({navigate: mockNavigate}),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('@/modules/core/session/SessionContext', () => ({
  useSession: () => ({store: {createdAt: new Date(2024, 3, 1, 12).toISOString()}}),
}));
jest.mock('@/modules/core/country/GlobalContext', () => ({useGlobalContext: () => ({country: {locale: 'es-CO'}})}));

const store = dateRangePickerStore.getState;
const selected = () => screen.getByRole('tab', {selected: true});
const renderStrip = (props?: Parameters<typeof CalendarTab>[0]) =>
  render(<CalendarTab {...props} />, {wrapper: ThemeProvider});

let returnToApp: () => void;

beforeEach(() => {
  jest.useFakeTimers({now: new Date(2024, 4, 15, 23, 50)});
  jest.spyOn(appState, 'addListener').mockImplementation((listener) => {
    returnToApp = () => act(() => listener('active'));
    return () => {};
  });
  store().reset();
});
afterEach(() => jest.useRealTimers());

it('keeps the chosen day for as long as the day lasts, then offers the new one', () => {
  renderStrip();
  expect(selected()).toHaveTextContent('15 may');

  fireEvent.press(screen.getByText('13 may'));
  expect(store().selectedDate?.startDateTp).toBe(new Date(2024, 4, 13).getTime());
  returnToApp();
  expect(selected()).toHaveTextContent('13 may');

  jest.setSystemTime(new Date(2024, 4, 16, 0, 5));
  returnToApp();
  expect(selected()).toHaveTextContent('16 may');
  expect(store().selectedDate?.startDateTp).toBe(new Date(2024, 4, 16).getTime());
});

it('keeps the choice when another screen shows the strip as well', () => {
  renderStrip();
  fireEvent.press(screen.getByText('13 may'));
  screen.unmount();
  renderStrip();
  expect(selected()).toHaveTextContent('13 may');
});

it('selects the current period of another kind, and only names a range of one\'s own', () => {
  renderStrip();
  act(() => store().setDateRangeType('month'));
  expect(selected()).toHaveTextContent('mayo');

  act(() => {
    store().setDateRangeType('personalized');
    store().setCustomDateLabel('1 May - 3 May');
  });
  expect(screen.getAllByRole('tab')).toHaveLength(1);
  expect(selected()).toHaveTextContent('1 May - 3 May');
  expect(store().selectedDate?.startDateTp).toBe(new Date(2024, 4, 1).getTime());

  act(() => store().setDateRangeType('day'));
  expect(selected()).toHaveTextContent('15 may');
});

it.each([
  {initialDate: '2024-05-10T12:00:00Z', label: '10 may'},
  {initialDate: 3, label: '12 may'},
  {initialDate: 45, label: '15 may'},
  {initialDate: '2020-01-01', label: '15 may'},
])('starts at $label when asked for $initialDate', ({initialDate, label}) => {
  renderStrip({initialDate});
  expect(selected()).toHaveTextContent(label);
  expect(store().selectedInterval[store().activeIndex]!.label).toBe(label);
});
