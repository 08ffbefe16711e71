/*
 * Builds the older size tokens by turning percentages of a window into lengths, and adds fixed
 * font weights and corner radii. The exported tokens are computed once, when the module loads,
 * from the clamped phone size, so they don't follow a later change of the window.
 */
import {phoneHeight, phoneWidth} from './sizes';

export const FontWeights = {Bold: 'bold', Normal: 'normal'} as const;

/** Lengths of the first screens, as shares of a window. */
export function createOldLengths(windowWidth: number, windowHeight: number) {
  // Takes a percentage and doesn't round: height(2) of a window 800 high is 16, and height(0.3) is
  // 2.4.
  const height = (percent: number) => (windowHeight * percent) / 100;
  const width = (percent: number) => (windowWidth * percent) / 100;

  // Base lengths that the `H` and `W` groups multiply. In a window 400 by 800, `hm` is 16, so
  // `H.m2` is 32. The number in a key isn't always its factor: `l10` is 6.5 times `hl`. Keys also
  // differ between groups, as `xs` is 1.2 percent in `HEIGHT` but 0.5 in `SPACING_H`.
  const [hs, hm, hl] = [height(1), height(2), height(3.72)];
  const [ws, wm, wl] = [width(1.8), width(3.5), width(4.87)];

  return {
    HEIGHT: {
      xxxs: height(0.6),
      xs: height(1.2),
      sm: height(1.9),
      md: height(2.5),
      lg: height(3.8),
      xl: height(5),
      xxl: height(6.2),
      xxxl: height(7.5),
      s: hs,
      m: hm,
      l: hl,
    },
    WIDTH: {
      xxxs: width(1.1),
      xs: width(2.2),
      sm: width(3.3),
      md: width(4.4),
      lg: width(6.7),
      xl: width(8.9),
      xxl: width(11.1),
      xxxl: width(13.3),
      s: ws,
      m: wm,
      l: wl,
    },
    SPACING_H: {
      xs_0: height(0.3),
      xs: height(0.5),
      s: height(1),
      s_1: height(1.5),
      m: height(2),
      m_0: height(2.5),
      m_1: height(3),
      l: height(4),
      l_2: height(6),
      xl: height(8),
      xl_2: height(10),
      xl_3: height(15),
      xl_4: height(25),
    },
    SPACING_W: {
      xs_1: width(2),
      xs_0: width(6),
      xs: width(8),
      s: width(12),
      m: width(15),
      l: width(17),
      xl: width(20),
    },
    H: {
      s0: hs / 2,
      s: hs,
      s6: hs * 6,
      s7: hs * 7.5,
      m: hm,
      m1: hm * 1.4,
      m2: hm * 2,
      m3: hm * 3,
      m6: hm * 6,
      m10: hm * 10,
      l: hl,
      l2: hl * 2,
      l3: hl * 3,
      l4: hl * 4,
      l5: hl * 5,
      l10: hl * 6.5,
      l12: hl * 9,
    },
    W: {
      s: ws,
      s2: ws * 1.5,
      s7: ws * 7.5,
      m: wm,
      m05: wm * 1.5,
      m2: wm * 2,
      m3: wm * 3,
      m4: wm * 4,
      m11: wm * 10,
      l: wl,
      l1: wl * 1.5,
      l11: wl * 11,
      l19: wl * 19,
    },
    FONT_SIZE: {
      xxs: width(2.5),
      xxs_0: width(2.75),
      xs: width(3),
      xs_0: width(3.25),
      xs_1: width(3.5),
      xs_2: width(3.75),
      s: width(4),
      s_0: width(4.5),
      s_1: width(5),
      m: width(6),
      m_0: width(6.5),
      m_1: width(7),
      l: width(8),
      xl: width(10),
    },
  };
}

/** Tokens of the first screens. New screens use the theme. */
export const tallimoOldTheme = {
  zero: 0,
  FONT_WEIGHT: FontWeights,
  ...createOldLengths(phoneWidth, phoneHeight),
  BORDER_RADIUS: {xs: 5, s: 10, m: 15, md: 12, l: 20, xl: 25},
};
