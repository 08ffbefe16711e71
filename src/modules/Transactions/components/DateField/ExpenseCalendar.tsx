import {Calendar, useTheme} from 'native-ui-kit';
import {useState} from 'react';
import {findInstantOf} from '@/modules/core/format/findInstantOf';
import {getDayIn} from '@/modules/core/format/getDayIn';
import {useStoreTimeZone} from '@/modules/core/format/useStoreTimeZone';
import {InputDatePicker} from './InputDatePicker';

export interface ExpenseCalendarProps {
  label: string;
  /** Stands before the date while it is today's. */
  todayLabel: string;
  date: Date | string;
  now: Date;
  /** Lets days after today be picked. */
  canBeLater?: boolean;
  onChangeDate: (date: Date) => void;
  dateFormat?: string;
}

/** A date field that opens a calendar. Days are those of the store. */
export function ExpenseCalendar({
  date,
  now,
  todayLabel,
  canBeLater = false,
  onChangeDate,
  ...fieldProps
}: ExpenseCalendarProps) {
  const {colors} = useTheme().theme;
  const timeZone = useStoreTimeZone();
  const [isOpen, setIsOpen] = useState(false);
  const day = getDayIn(timeZone, date);
  const today = getDayIn(timeZone, now);

  return (
    <>
      <InputDatePicker
        isRequired
        {...fieldProps}
        date={day}
        todayLabel={day === today ? todayLabel : undefined}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <Calendar
          showHeader={false}
          lastDay={canBeLater ? undefined : today}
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
