import {formatCurrency} from '../../utils/formatCurrency';
import {FormTextField, type FormTextFieldProps} from './FormTextField';

/** An amount without decimals. Its text carries the currency sign and stays editable from the end. */
export function FormCurrencyField(props: FormTextFieldProps) {
  return (
    <FormTextField keyboardType="number-pad" formatter={defaultFormatter} transformer={defaultTransformer} {...props} />
  );
}

const defaultFormatter = (amount: unknown) => formatCurrency(amount, {decimals: 0, whitespace: false});

function defaultTransformer(text: string) {
  // For a field without a value the form would take its default again, so an empty one holds null.
  if (text === '' || text === '$') return null;
  // Only a pasted amount has a comma, and may end in cents: "$1.234,50" or "1,234.50".
  const whole = text.includes(',') ? text.replace(/[.,]\d\d\s*$/, '') : text;
  return Number(whole.replace(/\D/g, ''));
}
