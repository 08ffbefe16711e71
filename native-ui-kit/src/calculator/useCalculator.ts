import {useState} from 'react';
import {evaluate} from './evaluate';
import {deleteLast, typeDigit, typeOperator, typePercentage} from './keys';

export interface CalculatorMethods {
  generateNumber: (key: string) => void;
  btnAction: (operator: string) => void;
  btnPercentage: () => void;
  btnDelete: () => void;
  btnClear: () => void;
  btnEqual: () => void;
  calculate: () => void;
  decimalSeparator: string;
}

interface CalculatorOptions {
  /** The starting expression, written with the separators below. */
  prevNumber?: string;
  prevResult?: string;
  decimalSeparator?: string;
  thousandSeparator?: string;
  /** Receives not-a-number when the expression has no value. */
  handleValueChange?: (value: number) => void;
}

export function useCalculator({
  prevNumber = '0',
  prevResult = '0',
  decimalSeparator = '.',
  thousandSeparator = ',',
  handleValueChange,
}: CalculatorOptions = {}) {
  const [numberText, setNumberText] = useState(prevNumber);
  const [result, setResult] = useState<string | number>(prevResult);

  const calculate = () => {
    const expression = numberText
      .replace(/\s/g, '')
      .replaceAll(thousandSeparator, '')
      .replaceAll(decimalSeparator, '.');
    const value = evaluate(expression);
    setResult(value ?? expression);
    handleValueChange?.(value ?? NaN);
  };

  const clear = () => {
    setNumberText('0');
    setResult('0');
    handleValueChange?.(0);
  };

  const methods: CalculatorMethods = {
    generateNumber: (key) => setNumberText((text) => typeDigit(text, key, decimalSeparator)),
    btnAction: (operator) => setNumberText((text) => typeOperator(text, operator)),
    btnPercentage: () => setNumberText(typePercentage),
    btnDelete: () => setNumberText(deleteLast),
    btnClear: clear,
    btnEqual: calculate,
    calculate,
    decimalSeparator,
  };

  return {numberText, result, methods};
}
