/**
 * Holds the control sequences of receipt printers as plain strings, to be joined with the text
 * that is printed. Most start with ESC or GS, followed by a letter or sign and often an argument
 * byte. Some are only part of a command: `LS_SET` needs the spacing as a further byte, and
 * `TXT_HEIGHT` and `TXT_WIDTH` are bare argument bytes. `TXT_CUSTOM_SIZE` packs both sizes into
 * one byte, the width in the upper half: width 2 and height 3 give 1 * 16 + 2 = 18.
 */
const ESC = '\x1b';
const GS = '\x1d';

/**
 * Gives one rule for each character, in this order, which the destructuring below relies on.
 */
const repeat = (width: number) => ['=', '*', '-'].map((character) => character.repeat(width));
/**
 * A rule fills a line of 32 characters on 58 mm paper and one of 48 on 80 mm; a longer one would
 * wrap.
 */
const [HR_58MM, HR2_58MM, HR3_58MM] = repeat(32);
const [HR_80MM, HR2_80MM, HR3_80MM] = repeat(48);

/** The commands of ESC/POS printers. */
export const COMMANDS = {
  LF: '\n',
  EOL: '\n',
  ESC,
  FS: '\x1c',
  GS,
  US: '\x1f',
  FF: '\x0c',
  DLE: '\x10',
  DC1: '\x11',
  DC4: '\x14',
  EOT: '\x04',
  NUL: '\x00',
  HORIZONTAL_LINE: {HR_58MM, HR2_58MM, HR3_58MM, HR_80MM, HR2_80MM, HR3_80MM},
  FEED_CONTROL_SEQUENCES: {CTL_LF: '\n', CTL_FF: '\x0c', CTL_CR: '\r', CTL_HT: '\t', CTL_VT: '\x0b'},
  LINE_SPACING: {LS_DEFAULT: `${ESC}2`, LS_SET: `${ESC}3`, LS_SET1: `${ESC}1`},
  HARDWARE: {HW_INIT: `${ESC}@`, HW_SELECT: `${ESC}=\x01`, HW_RESET: `${ESC}?\n\x00`},
  CASH_DRAWER: {CD_KICK_2: `${ESC}p\x00`, CD_KICK_5: `${ESC}p\x01`},
  MARGINS: {BOTTOM: `${ESC}O`, LEFT: `${ESC}l`, RIGHT: `${ESC}Q`},
  PAPER: {
    PAPER_FULL_CUT: `${GS}V\x00`,
    PAPER_PART_CUT: `${GS}V\x01`,
    PAPER_CUT_A: `${GS}VA`,
    PAPER_CUT_B: `${GS}VB`,
  },
  TEXT_FORMAT: {
    TXT_NORMAL: `${ESC}!\x00`,
    TXT_2HEIGHT: `${ESC}!\x10`,
    TXT_2WIDTH: `${ESC}!\x20`,
    TXT_4SQUARE: `${ESC}!\x30`,
    /** Width and height from 1 to 8. */
    TXT_CUSTOM_SIZE: (width: number, height: number) => `${GS}!${String.fromCharCode((width - 1) * 16 + (height - 1))}`,
    TXT_HEIGHT: {1: '\x00', 2: '\x01', 3: '\x02', 4: '\x03', 5: '\x04', 6: '\x05', 7: '\x06', 8: '\x07'},
    TXT_WIDTH: {1: '\x00', 2: '\x10', 3: '\x20', 4: '\x30', 5: '\x40', 6: '\x50', 7: '\x60', 8: '\x70'},
    TXT_UNDERL_OFF: `${ESC}-\x00`,
    TXT_UNDERL_ON: `${ESC}-\x01`,
    TXT_UNDERL2_ON: `${ESC}-\x02`,
    TXT_BOLD_OFF: `${ESC}E\x00`,
    TXT_BOLD_ON: `${ESC}E\x01`,
    TXT_ITALIC_OFF: `${ESC}5`,
    TXT_ITALIC_ON: `${ESC}4`,
    TXT_FONT_A: `${ESC}M\x00`,
    TXT_FONT_B: `${ESC}M\x01`,
    TXT_FONT_C: `${ESC}M\x02`,
    TXT_ALIGN_LT: `${ESC}a\x00`,
    TXT_ALIGN_CT: `${ESC}a\x01`,
    TXT_ALIGN_RT: `${ESC}a\x02`,
  },
} as const;
