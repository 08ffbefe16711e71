/*
 * Turns the bytes for a printer back into the lines they give on paper. Each step of the loop
 * takes either a whole command, which `obey` applies to the look or the code page of what follows,
 * or one character for the current line. A line joins the result only when it ends.
 */
import {codePages} from './codePages';

export interface PrintedLine {
  text: string;
  isCentered: boolean;
  isBold: boolean;
  isTall: boolean;
}

/** How many bytes follow the two of a command. */
const ARGUMENTS: Record<string, number | undefined> = {
  '\x1b@': 0,
  '\x1c.': 0,
  '\x1bt': 1,
  '\x1ba': 1,
  '\x1bE': 1,
  '\x1b!': 1,
  '\x1bB': 2,
  '\x1dV': 1,
};

const PLAIN = {isCentered: false, isBold: false, isTall: false};

/** What a printer makes of a bill on paper for `width` characters a line. */
export function readBill(bytes: Uint8Array, width: number) {
  const lines: PrintedLine[] = [];
  let line: PrintedLine | undefined;
  let look = PLAIN;
  let page = codePages.CP437;

  const endLine = () => {
    lines.push(line ?? {text: '', ...look});
    line = undefined;
  };
  const write = (character: string) => {
    // The break waits for the first character too many: 32 characters and a line feed give one
    // line at width 32, with no empty one after it.
    if (line?.text.length === width) endLine();
    // A line takes its look with its first character; later commands show from the next line on.
    line ??= {text: '', ...look};
    line.text += character;
  };
  const obey = (command: string, argument: number) => {
    if (command === '\x1b@') look = PLAIN;
    if (command === '\x1bt') page = Object.values(codePages).find(({number}) => number === argument) ?? page;
    if (command === '\x1ba') look = {...look, isCentered: argument === 1};
    if (command === '\x1bE') look = {...look, isBold: argument === 1};
    // One byte sets both: 0x18 is bold and tall, 0 is neither.
    if (command === '\x1b!') look = {...look, isBold: (argument & 0x08) > 0, isTall: (argument & 0x10) > 0};
  };

  for (let index = 0; index < bytes.length; index += 1) {
    const [byte = 0, next = 0, argument = 0] = bytes.subarray(index);
    const character = byte < 128 ? String.fromCharCode(byte) : (page.characters[byte - 128] ?? ' ');
    const command = character + String.fromCharCode(next);
    const argumentCount = ARGUMENTS[command];
    if (argumentCount !== undefined) {
      obey(command, argument);
      // The loop itself adds one more, so a command with one argument takes three bytes.
      index += 1 + argumentCount;
    } else if (character === '\n') {
      endLine();
    } else {
      write(character);
    }
  }
  return lines;
}
