import {resPx} from 'native-ui-kit';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {TouchableInput} from '@/modules/core/design/TouchableInput';
import {useFormatDate} from '@/modules/core/format/useFormatDate';
import {capitalize} from '@/modules/core/utils/capitalize';

interface InputDatePickerProps {
  label: string;
  /** A day such as "2026-03-05". */
  date: string;
  onPress: () => void;
  /** Stands before the date. */
  todayLabel?: string;
  isRequired?: boolean;
  dateFormat?: string;
}

export function InputDatePicker({
  label,
  date,
  onPress,
  todayLabel,
  isRequired,
  dateFormat = 'dd MMMM',
}: InputDatePickerProps) {
  const {formatDate} = useFormatDate();
  const day = formatDate({date, formatStr: dateFormat});

  return (
    <TouchableInput
      label={label}
      value={todayLabel ? `${capitalize(todayLabel)}, ${day}` : day}
      isRequired={isRequired}
      icon={<AppIcon name="calendar" size={resPx(20)} />}
      onPress={onPress}
    />
  );
}
