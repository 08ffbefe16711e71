/*
 * Opens the sheet in the test app, presses options by their visible labels and reads the outcome
 * from the store and the current route.
 */
import {fireEvent, screen} from '@testing-library/react-native';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {currentRoute, openShop, renderInApp, type Shop} from '@/testing/renderInApp';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

const openSheet = (params?: Screens['DateRangePickerModal']) => renderInApp('DateRangePickerModal', params, {shop});

// The custom range only brings up the calendar and leaves the kind at 'day', while the month
// changes the kind and brings up no calendar.
it.each([
  {option: 'Mensual', state: {dateRangeType: 'month', showCalendar: false}},
  {option: 'Rango personalizado', state: {dateRangeType: 'day', showCalendar: true}},
])("closes on $option, and only the calendar itself sets a range of one's own", async ({option, state}) => {
  await openSheet();
  fireEvent.press(screen.getByText(option));
  expect(dateRangePickerStore.getState()).toMatchObject(state);
  expect(currentRoute()?.name).toBe('Home');
});

it("leaves out the kinds that the page beneath can't show", async () => {
  await openSheet({excludeOptions: ['year']});
  expect(screen.queryByText('Anual')).toBeNull();
  // Shows that the options did render, so the missing one was really left out.
  expect(screen.getByText('Diario')).toBeVisible();
});
