import {refuse} from '../http/access';

const accented: Record<string, string> = {a: 'áàâãä', e: 'éèêë', i: 'íï', o: 'óòôõö', u: 'úùûü', n: 'ñ', c: 'ç'};

/** As people compare: without regard to case and accents. */
export const fold = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

const LONGEST = 200;

/** A pattern for SQL's GLOB that finds the text anywhere, in the same spirit. */
export function toPattern(text: string) {
  if (text.length > LONGEST) throw refuse(400, `A search can have ${LONGEST} letters at most`);
  const letters = [...fold(text.trim())].map((letter) => {
    const forms = letter + (accented[letter] ?? '');
    return /[\p{L}*?[]/u.test(letter) ? `[${forms}${forms.toUpperCase()}]` : letter;
  });
  return `*${letters.join('')}*`;
}
