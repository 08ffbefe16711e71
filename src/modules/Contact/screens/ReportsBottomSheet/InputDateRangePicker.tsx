import {resPx} from 'native-ui-kit';
import {View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {TouchableInput} from '@/modules/core/design/TouchableInput';
import {formatDate} from '@/modules/core/format/formatDate';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';

interface InputDateRangePickerProps {
  startDate?: string;
  endDate?: string;
  label?: string;
  isRequired?: boolean;
  onPress: () => void;
}

/** Looks like a field and shows the first and the last day of a range. */
export function InputDateRangePicker({startDate, endDate, label, isRequired, onPress}: InputDateRangePickerProps) {
  const {selectedLanguage: locale} = useLanguageContext();
  const writeDay = (date: string | Date = new Date()) => formatDate({date, formatStr: 'dd MMM yyyy', locale});

  return (
    <View testID="date-picker">
      <TouchableInput
        label={label}
        isRequired={isRequired}
        value={`${writeDay(startDate)} - ${writeDay(endDate)}`}
        icon={<AppIcon name="calendar" size={resPx(24)} />}
        onPress={onPress}
      />
    </View>
  );
}
