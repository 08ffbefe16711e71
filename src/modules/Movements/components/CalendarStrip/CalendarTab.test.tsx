/*
 * Drives the strip of periods with a fake clock and compares the selected tab with the shared
 * store. It covers a change of day, remounting, other kinds of range and a requested start. Since
 * the store outlives each render, it is reset before every test.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {appState} from '@/platform/appState';
import {openShop, renderInApp, type Shop} from '@/testing/renderInApp';
import {CalendarTab} from './CalendarTab';

/**
 * Call it anew for each check, as a state read earlier doesn't follow later changes.
 */
const store = dateRangePickerStore.getState;
const selected = () => screen.getByRole('tab', {selected: true});
const listeners = jest.spyOn(appState, 'addListener');
/**
 * Plays the return to the foreground by calling every listener registered so far.
 */
const returnToApp = () => act(() => listeners.mock.calls.forEach(([listener]) => listener('active')));

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});
beforeEach(() => {
  // Ten minutes before midnight, so that a small step of the clock reaches the next day.
  jest.useFakeTimers({now: new Date(2024, 4, 15, 23, 50)});
  store().reset();
});
// Drops the listeners of strips that are gone, or the next test would call them as well.
afterEach(() => {
  jest.useRealTimers();
  listeners.mockClear();
});

function renderStrip(props?: Parameters<typeof CalendarTab>[0]) {
  // The store dates from 1 April. This `store` hides the outer one within the function.
  const store = {...shop.store, createdAt: new Date(2024, 3, 1, 12).toISOString()};
  return renderInApp(<CalendarTab {...props} />, {shop, session: {store}});
}

it('keeps the chosen day for as long as the day lasts, then offers the new one', async () => {
  await renderStrip();
  expect(selected()).toHaveTextContent('15 may');

  fireEvent.press(screen.getByText('13 may'));
  expect(store().selectedDate?.startDateTp).toBe(new Date(2024, 4, 13).getTime());
  returnToApp();
  expect(selected()).toHaveTextContent('13 may');

  // Fifteen minutes on, the choice of 13 May gives way to the new day.
  jest.setSystemTime(new Date(2024, 4, 16, 0, 5));
  returnToApp();
  expect(selected()).toHaveTextContent('16 may');
  expect(store().selectedDate?.startDateTp).toBe(new Date(2024, 4, 16).getTime());
});

it('keeps the choice when another screen shows the strip as well', async () => {
  await renderStrip();
  fireEvent.press(screen.getByText('13 may'));
  screen.unmount();
  await renderStrip();
  expect(selected()).toHaveTextContent('13 may');
});

// The range of one's own sets a label and no dates here, so the start stays at 1 May, left over
// from the month.
it("selects the current period of another kind, and only names a range of one's own", async () => {
  await renderStrip();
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

// Position 3 is three days before 15 May. Position 45 would be 31 March, before the store existed,
// so the current day is taken, as for 2020.
it.each([
  {initialDate: '2024-05-10T12:00:00Z', label: '10 may'},
  {initialDate: 3, label: '12 may'},
  {initialDate: 45, label: '15 may'},
  {initialDate: '2020-01-01', label: '15 may'},
])('starts at $label when asked for $initialDate', async ({initialDate, label}) => {
  await renderStrip({initialDate});
  expect(selected()).toHaveTextContent(label);
  expect(store().selectedInterval[store().activeIndex]!.label).toBe(label);
});
