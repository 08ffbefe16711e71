import {roundAmount} from '../money/decimalText';

/** The value of numbers joined by + - * /, or nothing when the text isn't such an expression. */
export function evaluate(expression: string) {
  if (!/^(\d+\.?\d*|\.\d+)([-+*/](\d+\.?\d*|\.\d+))*$/.test(expression)) return undefined;

  // Sums are made of products: "2+3*4" has the terms +2 and +3*4.
  const terms = expression.match(/[-+]?[^-+]+/g) ?? [];
  const value = terms.reduce((sum, term) => sum + multiplyOut(term), 0);
  return Number.isFinite(value) ? roundAmount(value) : undefined;
}

function multiplyOut(term: string) {
  const [first, ...rest] = term.match(/^[-+]?[\d.]+|[*/][\d.]+/g) ?? [];
  return rest.reduce((product, factor) => {
    const number = Number(factor.slice(1));
    return factor.startsWith('*') ? product * number : product / number;
  }, Number(first));
}
