import type {CalculatorMethods} from './useCalculator';

/** Answers a key of a real keyboard and says whether it is one of the calculator's. */
export function typeKey(key: string, methods: CalculatorMethods, finish: () => void) {
  const {generateNumber, btnAction, btnPercentage, btnDelete, btnClear, decimalSeparator} = methods;

  if (/^\d$/.test(key)) generateNumber(key);
  else if (key === '.' || key === ',') generateNumber(decimalSeparator);
  else if (/^[-+*/]$/.test(key)) btnAction(key);
  else if (key === '%') btnPercentage();
  else if (key === 'Backspace') btnDelete();
  else if (key === 'Delete') btnClear();
  else if (key === 'Enter' || key === '=') finish();
  else return false;
  return true;
}
