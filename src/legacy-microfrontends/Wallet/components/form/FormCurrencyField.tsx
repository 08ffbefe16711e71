import {useState} from 'react';
import type {BlurEvent} from 'react-native';
import {readMoney} from '@/modules/core/format/readMoney';
import {formatCurrency} from '../../utils/formatCurrency';
import {call} from '../foundations/serverValues';
import {FormTextField, type FormTextFieldProps} from './FormTextField';

/** An amount without decimals, which gets its currency sign and its points while it is typed. */
export function FormCurrencyField({onBlur, ...props}: FormTextFieldProps) {
  // Written anew, a text that is corrected in the middle would lose its cursor, and typed cents would become pesos.
  const [textAsTyped, setTextAsTyped] = useState('');

  const write = (amount: unknown) => (readPesos(textAsTyped) === amount ? textAsTyped : formatPesos(amount));
  const read = (typed: string, shown: string) => {
    // Behind all our points another one begins cents, until three digits follow it.
    const text = typed === `${shown}.` ? `${shown},` : typed.replace(/^(\$[\d.]*),(?=\d{3}$)/, '$1.');
    const isAtEnd = text.startsWith(shown) || shown.startsWith(text);
    const staysAsTyped = OWN_TEXT.test(text) && (text.includes(',') || !isAtEnd);
    setTextAsTyped(staysAsTyped ? text : '');
    return readPesos(text);
  };
  const reportBlur = (event: BlurEvent) => {
    setTextAsTyped('');
    call(onBlur, event);
  };

  return (
    <FormTextField
      keyboardType="number-pad"
      selectTextOnFocus
      formatter={write}
      transformer={read}
      {...props}
      onBlur={reportBlur}
    />
  );
}

/** Ours, with what was typed into it or taken out: "$1.234", "$5.00", "$1.234,5", "2$1.234". */
const OWN_TEXT = /^\d*\$[\d.]*(,\d{0,2})?$/;

const formatPesos = (amount: unknown) => formatCurrency(amount, {decimals: 0, whitespace: false});

function readPesos(text: string) {
  // For a field without a value the form would take its default again, so an empty one holds null.
  if (text === '' || text === '$') return null;
  if (OWN_TEXT.test(text)) return Number(text.replace(/,.*/, '').replace(/\D/g, ''));
  return Math.trunc(readMoney(text, {locale: 'es-CO', decimals: false}) ?? 0);
}
