const SHARED_TAIL = '░▒▓│┤╡╢╖╕╣║╗╝╜╛┐└┴┬├─┼╞╟╚╔╩╦╠═╬╧╨╤╥╙╘╒╓╫╪┘┌█▄▌▐▀αßΓπΣσµτΦΘΩδ∞φε∩≡±≥≤⌠⌡÷≈°∙·√ⁿ²■';

/** The number by which printers know a page, and its characters from byte 128 on. */
export const codePages = {
  CP437: {
    number: 0,
    characters: `ÇüéâäàåçêëèïîìÄÅÉæÆôöòûùÿÖÜ¢£¥₧ƒáíóúñÑªº¿⌐¬½¼¡«»${SHARED_TAIL}`,
  },
  CP860: {
    number: 3,
    characters: `ÇüéâãàÁçêÊèÍÔìÃÂÉÀÈôõòÚùÌÕÜ¢£Ù₧ÓáíóúñÑªº¿Ò¬½¼¡«»${SHARED_TAIL}`,
  },
  // Printers have the page of Windows, which is the same from 160 on.
  'ISO-8859-1': {
    number: 16,
    characters: String.fromCharCode(...Array.from({length: 128}, (_, index) => 128 + index)),
  },
};

export type CodePage = keyof typeof codePages;

const lookalikes: Record<string, string | undefined> = {
  '₡': '¢',
  '‘': "'",
  '’': "'",
  '“': '"',
  '”': '"',
  '–': '-',
  '—': '-',
  '•': '·',
  '\u00a0': ' ',
  '\u202f': ' ',
};

/** One byte for each character: where the page lacks one, that of its plain letter or of "?". */
export function encodeText(text: string, codePage: CodePage) {
  const {characters} = codePages[codePage];
  const findByte = (character = '?') => {
    if (character < '\x80') return character.charCodeAt(0);
    const index = characters.indexOf(character);
    return index < 0 ? undefined : 128 + index;
  };

  return Array.from(
    text,
    (character) =>
      findByte(character) ?? findByte(lookalikes[character] ?? character.normalize('NFD')[0]) ?? findByte()!,
  );
}
