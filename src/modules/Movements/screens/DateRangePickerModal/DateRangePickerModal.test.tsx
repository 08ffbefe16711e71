import '@/modules/core/language/i18n';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit/theme';
import type {ComponentProps} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {DateRangePickerModal} from './DateRangePickerModal';

const goBack = jest.fn();

function openSheet(params?: {excludeOptions: ['year']}) {
  const props = {navigation: {goBack}, route: {params}} as unknown as ComponentProps<typeof DateRangePickerModal>;
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <DateRangePickerModal {...props} />
    </SafeAreaInsetsContext>,
    {wrapper: ThemeProvider},
  );
}

beforeEach(() => {
  goBack.mockClear();
  dateRangePickerStore.getState().reset();
});

it.each([
  {option: 'Mensual', state: {dateRangeType: 'month', showCalendar: false}},
  {option: 'Rango personalizado', state: {dateRangeType: 'day', showCalendar: true}},
])('closes on $option, and only the calendar itself sets a range of one\'s own', ({option, state}) => {
  openSheet();
  fireEvent.press(screen.getByText(option));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(dateRangePickerStore.getState()).toMatchObject(state);
});

it('leaves out the kinds that the page beneath can\'t show', () => {
  openSheet({excludeOptions: ['year']});
  expect(screen.queryByText('Anual')).toBeNull();
  expect(screen.getByText('Diario')).toBeTruthy();
});
