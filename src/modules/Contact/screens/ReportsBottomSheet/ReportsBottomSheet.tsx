import {Button, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useCalendarInterval} from '@/modules/Movements/components/CalendarStrip/useCalendarInterval';
import {useDateRangePicker} from '@/modules/Movements/stores/dateRangePickerStore';
import {InputDateRangePicker} from './InputDateRangePicker';

/** Asks which days the report of debts is about. */
export function ReportsBottomSheet({navigation}: ScreenProps<'reportsBottomSheet'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts.reports.selectDate'});
  const {spacing} = useTheme().theme;
  const {rangeDate, rangeType} = useDateRangePicker(({selectedDate, dateRangeType}) => ({
    rangeDate: selectedDate,
    rangeType: dateRangeType,
  }));
  // Chooses a range where no other screen has done so yet.
  useCalendarInterval();

  return (
    <ModalBottomSheet title={t('label')} onClose={navigation.goBack} modalScrollContentStyle={{gap: spacing.l}}>
      <InputDateRangePicker
        isRequired
        label={t('date')}
        startDate={rangeDate?.startDate}
        endDate={rangeDate?.endDate}
        onPress={() => navigation.navigate('DateRangePickerModal')}
      />
      <Button
        useNunito
        size="l"
        type="defaultV2"
        Label={t('button')}
        onPress={() => navigation.navigate('reportsDownloadBottomSheet', {rangeDate, rangeType})}
      />
    </ModalBottomSheet>
  );
}
