import {Calendar, useTheme} from 'native-ui-kit';
import {toDayText} from 'native-ui-kit/dates/days';
import {useState} from 'react';
import {convertUTCToLocalTime} from '@/modules/core/format/convertUTCToLocalTime';
import {findInstantOf} from '@/modules/core/format/findInstantOf';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {InputDatePicker} from './InputDatePicker';

export interface ExpenseCalendarProps {
  label: string;
  todayLabel: string;
  date: Date | string;
  onChangeDate: (date: Date) => void;
  dateFormat?: string;
}

/** A date field that opens a calendar. Days are those of the store's country. */
export function ExpenseCalendar({date, onChangeDate, ...fieldProps}: ExpenseCalendarProps) {
  const {colors} = useTheme().theme;
  const {timeZone} = useStoreCountry().country;
  const [isOpen, setIsOpen] = useState(false);
  const day = toDayText(convertUTCToLocalTime(date, timeZone));

  return (
    <>
      <InputDatePicker isRequired {...fieldProps} date={date} onPress={() => setIsOpen(true)} />
      {isOpen && (
        <Calendar
          showHeader={false}
          markedDates={{
            [day]: {
              selected: true,
              selectedColor: colors.secondary.secondary_500,
              selectedTextColor: colors.neutrals.white,
            },
          }}
          onDayPress={({dateString}) => {
            onChangeDate(findInstantOf(dateString, timeZone));
            setIsOpen(false);
          }}
          closeModal={() => setIsOpen(false)}
        />
      )}
    </>
  );
}
