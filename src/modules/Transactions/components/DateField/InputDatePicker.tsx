import {isSameDay} from 'date-fns/isSameDay';
import {resPx} from 'native-ui-kit';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {TouchableInput} from '@/modules/core/design/TouchableInput';
import {convertUTCToLocalTime} from '@/modules/core/format/convertUTCToLocalTime';
import {useFormatDate} from '@/modules/core/format/useFormatDate';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {capitalize} from '@/modules/core/utils/capitalize';

interface InputDatePickerProps {
  label: string;
  date: Date | string;
  onPress: () => void;
  /** Stands before the date while it is today's. */
  todayLabel?: string;
  isRequired?: boolean;
  dateFormat?: string;
}

/** Shows a date as the day that it is in the store's country. */
export function InputDatePicker({
  label,
  date,
  onPress,
  todayLabel,
  isRequired,
  dateFormat = 'dd MMMM',
}: InputDatePickerProps) {
  const {formatDate} = useFormatDate();
  const {timeZone} = useStoreCountry().country;
  const storeDate = convertUTCToLocalTime(date, timeZone);
  const isToday = isSameDay(storeDate, convertUTCToLocalTime(new Date(), timeZone));
  const day = formatDate({date: storeDate, formatStr: dateFormat});

  return (
    <TouchableInput
      label={label}
      value={todayLabel && isToday ? `${capitalize(todayLabel)}, ${day}` : day}
      isRequired={isRequired}
      icon={<AppIcon name="calendar" size={resPx(20)} />}
      onPress={onPress}
    />
  );
}
