import type {FieldValues} from 'react-hook-form';
import {useField, type FieldOf} from '@/modules/core/forms/useField';
import {ExpenseCalendar, type ExpenseCalendarProps} from './ExpenseCalendar';

/** The day of a sale, an expense or a payment in its form. */
export function DateField<Values extends FieldValues, Output>({
  control,
  name,
  ...texts
}: Omit<ExpenseCalendarProps, 'date' | 'onChangeDate'> & FieldOf<Date, Values, Output>) {
  const {value, onChange} = useField({control, name});
  return <ExpenseCalendar {...texts} date={value} onChangeDate={onChange} />;
}
