import {fold} from '@/modules/core/utils/fold';
import {refuse} from '../http/refuse';

const accented: Record<string, string> = {a: 'áàâãä', e: 'éèêë', i: 'íï', o: 'óòôõö', u: 'úùûü', n: 'ñ', c: 'ç'};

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

/** For names, of which people type the beginnings: "café 250" finds "Café molido 250 g". */
export const toNamePattern = (text: string) => toPattern(text).replace(/\s+/g, '*');

// The database sorts these behind Z; it can't parse many more of them. An Ñ stands after all that begins with N.
const sortedAs: Record<string, string> = {áâã: 'a', éê: 'e', í: 'i', óôõ: 'o', úü: 'u', ç: 'c', ñ: 'n\uffff'};

/** SQL that sorts a column of names as people do. */
export function byName(column: string) {
  const forms = Object.entries(sortedAs).flatMap(([letters, plain]) =>
    [...letters, ...letters.toUpperCase()].map((letter) => ({letter, plain})),
  );
  return `${forms.reduce((name, {letter, plain}) => `replace(${name}, '${letter}', '${plain}')`, column)} COLLATE NOCASE`;
}
