// The pictures of this folder. `scripts/draw.mjs` turns them into files.
import {
  backdrop,
  badge,
  banknote,
  clock,
  coin,
  disc,
  dollar,
  GOLD,
  GREEN,
  MINT,
  NAVY,
  place,
  rect,
  RED,
  ROSE,
  shape,
  terminal,
  turn,
  WHITE,
  YELLOW,
} from '../../../../modules/core/design/images/pictures/shapes.mjs';

/**
 * Each picture is markup joined from shapes, and later shapes cover earlier ones, so the backdrop
 * comes first. In pendingClock a yellow disc of radius 13 on a white one of 16 leaves a ring of 3,
 * and the dots at 80, 86 and 92 are centred on it. Joining with '' keeps commas out.
 */
export const drawings = {
  cancelPayment: backdrop(ROSE) + turn(-8, 60, 56, banknote(22, 34, 76, 42)) + coin(42, 86, 13) + badge(84, 80, 'cross', RED, 15),
  emptyPOS:
    backdrop() + turn(-8, 60, 60, place(6, 2, 1.12, terminal(24, 20, dollar(44, 37, 14, GREEN)))) + coin(86, 86, 14),
  pendingClock:
    backdrop() +
    clock(58, 57) +
    disc(86, 84, 16, WHITE) +
    disc(86, 84, 13, YELLOW) +
    [80, 86, 92].map((x) => disc(x, 84, 2, NAVY)).join(''),
  rechargeBagDrawer:
    backdrop(MINT) +
    shape('M40 32h40l-8 16H48z', GOLD) +
    shape('M46 48h28c14 10 22 24 22 36a16 16 0 0 1-16 16H40a16 16 0 0 1-16-16c0-12 8-26 22-36z', YELLOW) +
    rect(43, 45, 34, 7, NAVY, 3.5) +
    dollar(60, 75, 26, NAVY) +
    badge(90, 88, 'plus', GREEN, 13),
};
