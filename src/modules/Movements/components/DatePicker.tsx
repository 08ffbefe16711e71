/*
 * Shows the calendar while the store's showCalendar is set, and writes a saved range back to that
 * store. Closing by the button, by the back key or by saving clears the flag.
 */
import {CalendarList} from 'native-ui-kit';
import type {CalendarRangeSelection} from 'native-ui-kit/dates/CalendarList';
import {findDayEnd, parseDay} from 'native-ui-kit/dates/days';
import {useTranslation} from 'react-i18next';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {
  dateRangePickerStore,
  PAST_SCROLL_UNLIMITED,
  useDateRangePicker,
} from '@/modules/Movements/stores/dateRangePickerStore';
import {DateRangeType} from '@/modules/Movements/types';

/** The calendar for a range of one's own. It lies over every signed-in screen, sheets included. */
export function DatePicker() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.core.movements.filterCalendar'});
  const {selectedLanguage} = useLanguageContext();
  const {top, bottom} = useSafeAreaInsets();
  const {showCalendar, pastScrollRange} = useDateRangePicker((state) => ({
    showCalendar: state.showCalendar,
    pastScrollRange: state.pastScrollRange,
  }));
  // This return has to stay below the hooks, which React needs to be called in the same order on
  // each render.
  if (!showCalendar) return null;

  const close = () => dateRangePickerStore.getState().setShowCalendar(false);

  const save = ({selectedDate: {startDate, endDate}, formatted}: CalendarRangeSelection) => {
    const store = dateRangePickerStore.getState();
    store.setDateRangeType(DateRangeType.custom);
    store.setCustomDateLabel(formatted);
    close();
    // The days become instants of the device's zone, written in UTC. At five hours behind UTC, 1
    // May to 3 May becomes 2024-05-01T05:00:00.000Z to 2024-05-04T04:59:59.999Z, so the last day
    // counts in full.
    store.setSelectedDate({
      startDate: parseDay(startDate).toISOString(),
      endDate: findDayEnd(parseDay(endDate)).toISOString(),
    });
  };

  // A language other than pt-BR gets the Spanish calendar, and a pastScrollRange not above
  // PAST_SCROLL_UNLIMITED is left out.
  return (
    <CalendarList
      hasMaxDay
      locale={{name: selectedLanguage === 'pt-BR' ? 'pt-br' : 'es'}}
      titleHint={t('select')}
      onSaveLabel={t('save')}
      pastScrollRange={pastScrollRange > PAST_SCROLL_UNLIMITED ? pastScrollRange : undefined}
      containerStyle={{marginTop: top}}
      contentContainerStyle={{paddingBottom: bottom}}
      modalProps={{coverScreen: true, onBackButtonPress: close}}
      onClosePress={close}
      onSavePress={save}
    />
  );
}
