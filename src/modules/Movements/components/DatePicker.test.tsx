/*
 * Tests the date range store by itself and then through the calendar. The first test calls the
 * store's setters directly, the second presses days in the rendered app, and both read the outcome
 * from the same store. That store outlives a test, so it is reset before each.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {openShop, renderInApp} from '@/testing/renderInApp';

const store = dateRangePickerStore.getState;
/**
 * Months count from 0, so 4 is May. The id is the day's first instant in milliseconds, which the
 * tests compare with startDateTp.
 */
const day = (number: number) => {
  const [startDate, endDate] = [new Date(2024, 4, number), new Date(2024, 4, number, 23, 59, 59, 999)];
  return {
    id: Number(startDate),
    label: `${number}`,
    startDate: startDate.toISOString(),
    endDate: endDate.toISOString(),
  };
};

beforeEach(() => store().reset());

it('selects the newest of other periods, and keeps the choice among the same ones', () => {
  store().setSelectedInterval([day(13), day(12)]);
  expect(store()).toMatchObject({activeIndex: 0, selectedDate: {startDateTp: day(13).id}});

  store().setSelectedDate(day(12));
  store().setActiveIndex(1);
  // These are new objects with the same content, so the choice at index 1 must survive it.
  store().setSelectedInterval([day(13), day(12)]);
  expect(store()).toMatchObject({activeIndex: 1, selectedDate: {startDateTp: day(12).id}});

  store().setSelectedInterval([]);
  expect(store().selectedDate?.startDateTp).toBe(day(12).id);
  // 12 May is on offer here too, at index 2, yet the list differs from the one before, so index 0
  // wins.
  store().setSelectedInterval([day(14), day(13), day(12)]);
  expect(store()).toMatchObject({activeIndex: 0, selectedDate: {startDateTp: day(14).id}});
});

it.each([
  {countryId: COUNTRIES.COLOMBIA, month: 'Mayo', save: 'Guardar', label: '1 May - 3 May'},
  {countryId: COUNTRIES.BRASIL, month: 'Maio', save: 'Salvar', label: '1 Mai - 3 Mai'},
])("takes whole days of this device's time for the range $label", async ({countryId, month, save, label}) => {
  const shop = await openShop({countryId});
  jest.useFakeTimers({now: new Date(2024, 4, 15, 12)});
  // The app draws the calendar above all its screens.
  await renderInApp('DetailBanner', {title: 'Café'}, {shop});
  expect(screen.queryByText(save)).toBeNull();

  act(() => store().setShowCalendar(true));
  // Without the ^, the pattern for 1 May would also match the 11th, 21st and 31st.
  for (const number of [1, 3]) fireEvent.press(screen.getByLabelText(new RegExp(`^${number} de ${month}`, 'i')));
  fireEvent.press(screen.getByText(save));

  expect(store()).toMatchObject({
    showCalendar: false,
    dateRangeType: 'personalized',
    customDateLabel: label,
    selectedDate: {startDateTp: day(1).id, endDateTp: Date.parse(day(3).endDate)},
  });
  jest.useRealTimers();
});
