const plainLetters = Object.entries({a: 'áàâãä', e: 'éèêë', i: 'íï', o: 'óòôõö', u: 'úùûü', n: 'ñ', c: 'ç'});

/** As people search: without regard to case and accents. */
export const fold = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** An SQL condition: the column contains the parameter, which must have gone through `fold`. */
export function contains(column: string, parameter: string) {
  const letters = plainLetters.flatMap(([plain, accented]) =>
    [...accented, ...accented.toUpperCase()].map((letter) => [letter, plain]),
  );
  const folded = letters.reduce((sql, [letter, plain]) => `replace(${sql}, '${letter}', '${plain}')`, column);
  return `instr(lower(${folded}), ${parameter}) > 0`;
}
