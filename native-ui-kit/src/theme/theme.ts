/*
 * Builds the theme's tokens once, when the module loads, from design sizes scaled to the phone.
 * The theme type is derived from the object, so a token added there is typed at once.
 */
import {colors} from './colors';
import {resPx, resText} from './sizes';

/**
 * Both numbers are rounded separately: on a phone 390 wide, 16 and 24 become 17 and 25.
 */
const textSize = (fontSize: number, lineHeight: number) => ({
  fontSize: resText(fontSize),
  lineHeight: resText(lineHeight),
});

/**
 * The two text tables differ under the same key: `m` is 16 in `typographies` but 14 in
 * `typographyOld`.
 */
export const tallimoTheme = {
  colors,
  spacing: {
    xxxs: resPx(4),
    xxs: resPx(6),
    xs: resPx(8),
    s: resPx(12),
    m: resPx(16),
    l: resPx(24),
    xl: resPx(32),
    xxl: resPx(40),
    xxxl: resPx(48),
    wp: {xxs: resPx(4), xs: resPx(8), s: resPx(12), sm: resPx(16), m: resPx(20), md: resPx(24)},
    hp: {xxxs: resPx(4), xs: resPx(8), sm: resPx(12), md: resPx(16), lg: resPx(24), xl: resPx(32)},
  },
  corners: {s: resPx(6), m: resPx(8), l: resPx(12), xl: resPx(20), xxl: resPx(28)},
  customCorners: {l: resPx(12), xl: resPx(16), xxl: resPx(24)},
  typographies: {
    xxxl: textSize(32, 40),
    xxl: textSize(24, 32),
    xl: textSize(20, 28),
    l: textSize(18, 26),
    m: textSize(16, 24),
    s: textSize(14, 20),
    xs: textSize(12, 16),
    xxs: textSize(10, 14),
  },
  typographyOld: {
    s: textSize(12, 16),
    m: textSize(14, 20),
    l: textSize(16, 24),
    xl: textSize(20, 28),
    xxl: textSize(24, 32),
  },
};

export type TallimoTheme = typeof tallimoTheme;

export enum ThemeNames {
  TALLIMO_THEME = 'tallimoTheme',
}

export const themes = {[ThemeNames.TALLIMO_THEME]: tallimoTheme};
