import {codePages, encodeText, type CodePage} from './codePages';

/** Forgets what the receipt before has set. */
const RESET = '\x1b@';
/** Many printers take accented letters for halves of Chinese ones until they are told not to. */
const SINGLE_BYTES = '\x1c.';
/** Brings the last line past the knife. */
const FEED = '\n\n\n\n';
const TWO_SHORT_BEEPS = '\x1bB\x02\x01';
const CUT = '\x1dV\x01';

/** What is sent to a printer for one receipt. */
export function writeBill(text: string, codePage: CodePage) {
  const choosePage = `\x1bt${String.fromCharCode(codePages[codePage].number)}`;
  const bill = RESET + SINGLE_BYTES + choosePage + text + FEED + TWO_SHORT_BEEPS + CUT;
  return Uint8Array.from(encodeText(bill, codePage));
}
