import {useEffect, useState} from 'react';
import type {FieldValues} from 'react-hook-form';
import {useField, type FieldOf} from '@/modules/core/forms/useField';
import {ExpenseCalendar, type ExpenseCalendarProps} from './ExpenseCalendar';

type Texts = Pick<ExpenseCalendarProps, 'label' | 'todayLabel' | 'dateFormat'>;

interface DateFieldProps extends Texts {
  /** Of a debt, which may be dated when it is due. */
  canBeLater?: boolean;
}

/** The day of a sale, an expense or a payment in its form; that of now, until somebody picks another. */
export function DateField<Values extends FieldValues, Output>({
  control,
  name,
  ...calendarProps
}: DateFieldProps & FieldOf<Date | undefined, Values, Output>) {
  const {value, onChange} = useField({control, name});
  const now = useNow();
  return <ExpenseCalendar {...calendarProps} date={value ?? now} now={now} onChangeDate={onChange} />;
}

/** A form may stay open over night. */
function useNow() {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const timer = setInterval(() => setNow(new Date()), 60_000);
    return () => clearInterval(timer);
  }, []);
  return now;
}
