import {CalendarList, type CalendarRangeSelection} from 'native-ui-kit/dates/CalendarList';
import {useTranslation} from 'react-i18next';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {
  dateRangePickerStore,
  PAST_SCROLL_UNLIMITED,
  useDateRangePicker,
} from '@/modules/Movements/stores/dateRangePickerStore';
import {DateRangeType} from '@/modules/Movements/types';

/** The calendar for a range of one's own. It lies over every signed-in screen, sheets included. */
export function DatePicker() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.core.movements.filterCalendar'});
  const {top} = useSafeAreaInsets();
  const {showCalendar, pastScrollRange} = useDateRangePicker((state) => ({
    showCalendar: state.showCalendar,
    pastScrollRange: state.pastScrollRange,
  }));
  if (!showCalendar) return null;

  const close = () => dateRangePickerStore.getState().setShowCalendar(false);

  const save = ({selectedDate: {startDate, endDate}, formatted}: CalendarRangeSelection) => {
    const store = dateRangePickerStore.getState();
    store.setDateRangeType(DateRangeType.custom);
    store.setCustomDateLabel(formatted);
    close();
    // Without a zone these are the first and last instant of the days on this device.
    store.setSelectedDate({
      startDate: new Date(`${startDate}T00:00:00`).toISOString(),
      endDate: new Date(`${endDate}T23:59:59.999`).toISOString(),
    });
  };

  return (
    <CalendarList
      hasMaxDay
      titleHint={t('select')}
      onSaveLabel={t('save')}
      pastScrollRange={pastScrollRange > PAST_SCROLL_UNLIMITED ? pastScrollRange : undefined}
      containerStyle={{marginTop: top}}
      modalProps={{coverScreen: true, onBackButtonPress: close}}
      onClosePress={close}
      onSavePress={save}
    />
  );
}
