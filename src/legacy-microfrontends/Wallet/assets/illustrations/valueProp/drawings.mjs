// The pictures of this folder. `scripts/draw.mjs` turns them into files.
import {
  badge,
  banknote,
  BLUE,
  bust,
  coin,
  disc,
  dollar,
  FOREST,
  GREEN,
  line,
  MINT,
  NAVY,
  PEACH,
  phone,
  place,
  rect,
  SILVER,
  shape,
  SKY,
  terminal,
  turn,
  WHITE,
  YELLOW,
} from '../../../../../modules/core/design/images/pictures/shapes.mjs';

/** The pictures stand on a yellow page, so their ground is white. */
const ground = disc(60, 60, 56, WHITE) + `<ellipse cx="60" cy="104" rx="36" ry="4" fill="#EAECF1"/>`;

/**
 * One line of the sales list on the phone: a coloured disc centred on y and two grey bars beside
 * it. For y = 54 the bars start at 50 and 55, each 3 high, which leaves a gap of 2 between them.
 */
const sale = (y, colour) => disc(46, y, 5, colour) + rect(55, y - 4, 14, 3, SILVER, 1.5) + rect(55, y + 1, 9, 3, SILVER, 1.5);

/**
 * Shapes are painted in order, so the ground comes first. The entry characters has no ground and
 * is an array with two numbers ahead of its markup, so a reader of these entries must accept both
 * forms. Its middle figure is added last and stands in front of the others.
 */
export const drawings = {
  incomingMoney:
    ground +
    turn(-6, 44, 60, place(10, 20, 1.15, terminal(8, 2, dollar(28, 19, 14, GREEN)))) +
    line('M68 44c10-8 20-4 22 8M90 52l6-6M90 52l-8-4', NAVY, 3.5) +
    banknote(62, 62, 40, 24) +
    coin(72, 92, 9) +
    coin(90, 94, 7),
  salesDetail:
    ground +
    phone(34, 18, 46, 84, rect(40, 26, 34, 16, YELLOW, 4), sale(54, MINT), sale(70, SKY), sale(86, PEACH)) +
    badge(86, 80, 'check', GREEN, 14),
  bankAccount:
    ground +
    shape('M60 24l36 18v8H24v-8z', NAVY) +
    [30, 47, 65, 82].map((x) => rect(x, 52, 8, 30, BLUE, 2)).join('') +
    rect(24, 84, 72, 8, NAVY, 2) +
    disc(60, 40, 5, YELLOW) +
    banknote(66, 76, 36, 22) +
    coin(26, 90, 10),
  characters: [
    200,
    90,
    bust(48, 58, 1.6, GREEN) +
      bust(152, 58, 1.6, BLUE, '#F3C9A0') +
      disc(100, 34, 20, FOREST) +
      bust(100, 55, 1.9, YELLOW, '#B97F56'),
  ],
};
