/** Writes each part of a name with a capital: "JOSÉ MARÍA" becomes "José María". */
export const pascalCase = (text?: string | null) =>
  (text ?? '').toLowerCase().replace(/(\p{L})([\p{L}\p{M}]*)/gu, (_, first, rest) => first.toUpperCase() + rest);
