import {useState} from 'react';
import {formatCurrencyValue} from './formatCurrencyValue';
import {getSeparators} from './getSeparators';
import {readMoney, removeCurrencySymbols} from './readMoney';
import {dropDust} from './roundMoney';
import {useStoreCountry} from './useStoreCountry';

interface CurrencyFormatInputOptions {
  /** The field's value, NaN while it has none. */
  value: number;
  /** The value as set from outside; each change of it is shown. */
  externalValue: number;
  numberOfDecimals?: number;
  showCurrency?: boolean;
  allowNegative?: boolean;
  /** Gets the number as plain text ("12.5"), or nothing when the field was emptied. */
  onChange?: (value?: string) => void;
}

interface TypedText {
  text: string;
  /** The text got its point from us, so it stands before the decimals even where points divide thousands. */
  hasOwnPoint: boolean;
}

/** What the field holds while it has the focus. */
interface Typing extends TypedText {
  textAtFocus: string;
}

const cutDecimals = (amount: number, count: number) => Math.trunc(dropDust(amount * 10 ** count)) / 10 ** count;

const isEmpty = (text: string) => !/[\d.,-]/.test(text);

function keepsPoint(before: string, after: string) {
  const point = before.indexOf('.');
  const isPasted = after.length > before.length + 1;
  if (point < 0 || isPasted) return false;
  return after.startsWith(before.slice(0, point + 1)) || after.endsWith(before.slice(point));
}

/**
 * A field for money and other decimal numbers: it shows the text as typed while it has the focus, and the amount
 * as the store's country writes it afterwards.
 */
export function useCurrencyFormatInput({
  value,
  externalValue,
  numberOfDecimals = 4,
  showCurrency = true,
  allowNegative = true,
  onChange = () => {},
}: CurrencyFormatInputOptions) {
  const {country} = useStoreCountry();
  const {decimal, thousand} = getSeparators(country.locale);
  const write = (amount: number) => formatCurrencyValue({country, value: amount, numberOfDecimals, showCurrency});
  const externalText = Number.isNaN(externalValue) ? undefined : write(externalValue);

  const [typing, setTyping] = useState<Typing>();
  const [formatted, setFormatted] = useState(externalText ?? (value ? write(value) : ''));
  const [lastExternalText, setLastExternalText] = useState(externalText);

  if (externalText !== lastExternalText) {
    setLastExternalText(externalText);
    setFormatted(externalText ?? '');
  }

  const withCountryMark = ({text, hasOwnPoint}: TypedText) => (hasOwnPoint ? text.replace('.', decimal) : text);

  const read = (typed: TypedText) => {
    // Old amounts, quantities and percentages have decimals anywhere.
    const hasDecimals = country.decimals || !showCurrency || typed.hasOwnPoint;
    return readMoney(withCountryMark(typed), {locale: country.locale, decimals: hasDecimals});
  };

  const clear = () => {
    setFormatted('');
    onChange();
  };

  const accept = (amount: number) => {
    setFormatted(write(amount));
    onChange(String(amount));
  };

  const handleChange = (text: string) => {
    if (!allowNegative && text.includes('-')) return;

    if (!typing) {
      const amount = read({text, hasOwnPoint: false});
      return amount === undefined ? clear() : accept(amount);
    }

    const next = {...typing, text, hasOwnPoint: typing.hasOwnPoint && keepsPoint(typing.text, text)};
    setTyping(next);
    if (isEmpty(text)) return clear();

    const amount = read(next);
    // Further decimals count once the field is left.
    if (amount !== undefined) onChange(String(cutDecimals(amount, numberOfDecimals)));
  };

  const handleFocus = () => {
    const text = removeCurrencySymbols(formatted).replaceAll(thousand, '').replace(decimal, '.');
    setTyping({text, textAtFocus: text, hasOwnPoint: true});
  };

  const handleBlur = () => {
    setTyping(undefined);
    // Reading the shown text again would round the value.
    if (!typing || typing.text === typing.textAtFocus) return;
    if (isEmpty(typing.text)) return clear();

    const typedText = withCountryMark(typing);
    const isUnfinished = typedText.indexOf(decimal) === typedText.length - 1;
    const amount = isUnfinished ? undefined : read(typing);
    if (amount === undefined) setFormatted(typing.text);
    else accept(amount);
  };

  return {
    value,
    onChange: handleChange,
    formattedValue: typing?.text ?? formatted,
    setFormattedValue: setFormatted,
    onFocus: handleFocus,
    onBlur: handleBlur,
  };
}
