import '@/modules/core/language/i18n';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {DatePicker} from './DatePicker';

jest.mock('@/modules/core/language/LanguageContextProvider');
type LanguageContext = ReturnType<typeof useLanguageContext>;

const store = dateRangePickerStore.getState;
const day = (number: number) => {
  const [startDate, endDate] = [new Date(2024, 4, number), new Date(2024, 4, number, 23, 59, 59, 999)];
  return {id: Number(startDate), label: `${number}`, startDate: startDate.toISOString(), endDate: endDate.toISOString()};
};

beforeEach(() => store().reset());

it('selects the newest of other periods, and keeps the choice among the same ones', () => {
  store().setSelectedInterval([day(13), day(12)]);
  expect(store()).toMatchObject({activeIndex: 0, selectedDate: {startDateTp: day(13).id}});

  store().setSelectedDate(day(12));
  store().setActiveIndex(1);
  store().setSelectedInterval([day(13), day(12)]);
  expect(store()).toMatchObject({activeIndex: 1, selectedDate: {startDateTp: day(12).id}});

  store().setSelectedInterval([]);
  expect(store().selectedDate?.startDateTp).toBe(day(12).id);
  store().setSelectedInterval([day(14), day(13), day(12)]);
  expect(store()).toMatchObject({activeIndex: 0, selectedDate: {startDateTp: day(14).id}});
});

it.each([
  {selectedLanguage: 'es-CO', month: 'Mayo', label: '1 May - 3 May'},
  {selectedLanguage: 'pt-BR', month: 'Maio', label: '1 Mai - 3 Mai'},
] as const)("takes whole days of this device's time for the range $label", ({selectedLanguage, month, label}) => {
  jest.mocked(useLanguageContext, {shallow: true}).mockReturnValue({selectedLanguage} as LanguageContext);
  jest.useFakeTimers({now: new Date(2024, 4, 15, 12)});
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <ThemeProvider>
        <DatePicker />
      </ThemeProvider>
    </SafeAreaInsetsContext>,
  );
  expect(screen.toJSON()).toBeNull();

  act(() => store().setShowCalendar(true));
  for (const number of [1, 3]) fireEvent.press(screen.getByLabelText(new RegExp(`^${number} de ${month}`, 'i')));
  fireEvent.press(screen.getByText('Guardar'));

  expect(store()).toMatchObject({
    showCalendar: false,
    dateRangeType: 'personalized',
    customDateLabel: label,
    selectedDate: {startDateTp: day(1).id, endDateTp: Date.parse(day(3).endDate)},
  });
  jest.useRealTimers();
});
