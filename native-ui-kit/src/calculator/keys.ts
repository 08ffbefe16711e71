import {settleNumber} from './marks';

/** What each key makes of the expression. A percentage ("50/100", without blanks) counts as one piece. */
const PERCENTAGE = '/100';

const endsInPercentage = (text: string) => /[\d.,]\/100$/.test(text);
const endsInOperator = (text: string) => /[-+*/]\s*$/.test(text);
export const dropLooseOperator = (text: string) => text.replace(/\s*[-+*/]?\s*$/, '');
/** Deleting an operator key by key can leave the blank before it. */
const dropLooseBlank = (text: string) => (endsInOperator(text) ? text : text.trimEnd());

export function typeDigit(shownText: string, key: string, decimalSeparator: string) {
  const text = dropLooseBlank(shownText);
  if (endsInPercentage(text)) return text;

  const typedNumber = text.split(/[-+*/\s]/).at(-1) ?? '';
  if (key === decimalSeparator) {
    if (!typedNumber) return `${text}0${key}`;
    return settleNumber(typedNumber, key, true).includes(key) ? text : text + key;
  }

  return text === '0' || text === '000' ? key : text + key;
}

export const typeOperator = (text: string, operator: string) =>
  endsInOperator(text) ? text : `${text.trimEnd()} ${operator} `;

export const typePercentage = (text: string) => (endsInOperator(text) ? text : text.trimEnd() + PERCENTAGE);

export function deleteLast(text: string) {
  const length = endsInPercentage(text) ? PERCENTAGE.length : 1;
  return text.slice(0, -length) || '0';
}
