import {useState} from 'react';
import {evaluate} from './evaluate';
import {deleteLast, dropLooseOperator, typeDigit, typeOperator, typePercentage} from './keys';
import {keepThousands, normalize, settleMarks} from './marks';

export interface CalculatorMethods {
  generateNumber: (key: string) => void;
  btnAction: (operator: string) => void;
  btnPercentage: () => void;
  btnDelete: () => void;
  btnClear: () => void;
  btnEqual: () => void;
  calculate: () => void;
  decimalSeparator: string;
  /** The next digit begins a new amount; all other keys go on from the one that is there. */
  startsAnew: boolean;
}

interface CalculatorOptions {
  /** The starting expression, written with the separators below. */
  prevNumber?: string;
  prevResult?: string;
  decimalSeparator?: string;
  thousandSeparator?: string;
  hasCents?: boolean;
  /** Receives not-a-number when the expression has no value. */
  handleValueChange?: (value: number) => void;
}

export function useCalculator({
  prevNumber = '0',
  prevResult = '0',
  decimalSeparator = '.',
  thousandSeparator = ',',
  hasCents = true,
  handleValueChange,
}: CalculatorOptions = {}) {
  const [{typedText, startsAnew}, setEntry] = useState({typedText: prevNumber, startsAnew: true});
  const [result, setResult] = useState<string | number>(prevResult);
  const marks = {decimalSeparator, thousandSeparator, hasCents};
  const numberText = settleMarks(typedText, marks);

  const type = (change: (text: string) => string) =>
    setEntry((entry) => ({typedText: change(entry.typedText), startsAnew: false}));

  const typeNumber = (key: string) =>
    setEntry((entry) => {
      // Nobody begins an amount with a mark or three zeros.
      const text = entry.startsAnew && /^\d$/.test(key) ? '0' : entry.typedText;
      return {typedText: typeDigit(text, key, decimalSeparator), startsAnew: false};
    });

  /** Takes the place of what was typed. */
  const startFrom = (text: string) => setEntry({typedText: text, startsAnew: true});

  const calculate = () => {
    const text = dropLooseOperator(numberText);
    const expression = normalize(text, marks);
    const value = evaluate(expression);
    startFrom(text);
    setResult(value ?? expression);
    handleValueChange?.(value ?? NaN);
  };

  const clear = () => {
    type(() => '0');
    setResult('0');
    handleValueChange?.(0);
  };

  const methods: CalculatorMethods = {
    generateNumber: typeNumber,
    btnAction: (operator) => type((text) => typeOperator(text, operator)),
    btnPercentage: () => type(typePercentage),
    btnDelete: () =>
      type((text) => {
        const shorterText = deleteLast(hasCents ? text : keepThousands(text, marks));
        // It isn't shown, and goes with the digit behind it.
        return shorterText.endsWith(thousandSeparator) ? deleteLast(shorterText) : shorterText;
      }),
    btnClear: clear,
    btnEqual: calculate,
    calculate,
    decimalSeparator,
    startsAnew,
  };

  return {numberText, result, methods, startFrom};
}
