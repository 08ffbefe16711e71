/**
 * Writes a number with grouped digits, a fixed count of decimals, a sign and a symbol. `format`
 * builds the digits from the absolute value, `findSign` looks at the original value, and
 * `addSignPrefixAndSuffix` joins the pieces.
 */
const SYMBOLS = {
  COP: '$',
  MXN: '$',
  ARS: '$',
  PEN: '$',
  USD: '$',
  CLP: '$',
  GTQ: '$',
  BOB: '$',
  DOP: '$',
  HNL: '$',
  PYG: '$',
  UYU: '$',
  NIO: '$',
  CRC: '$',
  BRL: 'R$',
  EUR: '€',
  AOA: 'Kz',
  MZN: 'MT',
};

interface Surroundings {
  prefix?: string;
  suffix?: string;
  /** Its symbol takes the place of the prefix. */
  countryCode?: keyof typeof SYMBOLS;
  signPosition?: 'afterPrefix' | 'beforePrefix';
}

interface FormatOptions extends Surroundings {
  precision?: number;
  separator?: string;
  delimiter?: string;
  ignoreNegative?: boolean;
  showPositiveSign?: boolean;
}

/** Unlike `formatCurrency` it rounds, fills up the decimals and puts the sign after the symbol. */
export function format(value: number, options: FormatOptions = {}) {
  const {precision = 0, separator = ',', delimiter = '.', ...surroundings} = options;
  const [integers = '', decimals] = Math.abs(value).toFixed(precision).split('.');
  // Puts the delimiter wherever a multiple of three digits remains; `\B` prevents one at the
  // start, so "123456" becomes "123.456".
  const groups = integers.replace(/\B(?=(\d{3})+$)/g, delimiter);

  return addSignPrefixAndSuffix(decimals ? groups + separator + decimals : groups, {
    ...surroundings,
    sign: findSign(value, options),
  });
}

/**
 * Judges the unrounded value, so -0.004 still gets a minus. An ignored negative counts as
 * positive: -5 can become "+5".
 */
function findSign(value: number, {ignoreNegative, showPositiveSign}: FormatOptions) {
  if (value < 0 && !ignoreNegative) return '-';
  return showPositiveSign ? '+' : '';
}

function addSignPrefixAndSuffix(
  digits: string,
  {prefix = '', suffix = '', countryCode, signPosition = 'afterPrefix', sign = ''}: Surroundings & {sign?: string},
) {
  const start = countryCode ? SYMBOLS[countryCode] : prefix;
  return (signPosition === 'afterPrefix' ? start + sign : sign + start) + digits + suffix;
}
