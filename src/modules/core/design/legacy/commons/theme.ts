/*
 * Builds the `theme` object from the lengths of `sharedTokens` and from colours and font sizes of
 * its own. `TallimoTheme` carries the palette written here, `Theme` the old palette and the shares
 * of the parent, so one colour name can mean two colours. The navigation styles read these
 * constants while the module loads and therefore have to stand below them.
 */
import {StyleSheet} from 'react-native';
import {lengths, oldPalette, parentShares, radii, windowWidth} from '../sharedTokens';

/**
 * Copies the tokens without the given names and leaves the shared object as it was: `omit({a: 1,
 * b: 2}, 'b')` gives `{a: 1}`. The cast restores the key names that `Object.fromEntries` loses, so
 * using an omitted token is a type error.
 */
const omit = <Tokens extends object, Name extends keyof Tokens>(tokens: Tokens, ...names: Name[]) =>
  Object.fromEntries(Object.entries(tokens).filter(([name]) => !names.includes(name as Name))) as Omit<Tokens, Name>;

const H = omit(lengths.H, 'l12');
const HEIGHT = omit(lengths.HEIGHT, 'sm', 'md', 'lg', 'xl', 'xxl', 'xxxl');

/**
 * Names shared with `oldPalette` may differ in value: `secondary` is #2F4559 here and #1D7874
 * there. Some colours stand under two names, such as `success` and `paymentsGreen`, and changing
 * one leaves the other as it was.
 */
const PALETTE = {
  paymentsGreen: '#008F3C',
  success: '#008F3C',
  neutralGray: '#F5F6F7',
  textGray: '#627384',
  primary: '#FED209',
  primaryLight: '#fcf5d6',
  primarySemiLight: '#FADC71',
  primaryMediumLight: '#FFE66E',
  primaryDark: '#FFBA09',
  secondary: '#2F4559',
  secondaryLight: '#3C668C',
  green: '#00CC55',
  greenDark: '#2BBD44',
  greenMedium: '#00AA48',
  red: '#FF0059',
  redDark: '#D2392D',
  danger: '#D2392D',
  ultraLigthGray: '#F6F6F6',
  ligthGray: '#F2F2F2',
  mediumGray: '#7A7A7A',
  mediumLightGray: '#EDEDED',
  testGray: '#ECECEC',
  mediumGrayDark: '#E8E4E1',
  mediumDarkGray: '#E6E6E6',
  darkGray: '#808080',
  gray: '#98A3AC',
  black: '#000000',
  white: '#FFFFFF',
  yellow: '#FECB18',
  keyboardWhite: '#FAFAFA',
  transparent: 'rgba(52, 52, 52, 0)',
  disbledGray: '#88959F',
  grayDisable: '#D0CCC9',
  orange: '#FF9500',
  pickledBluewood: '#364F66',
  saddleBrown: '#4D2D00',
  pippin: '#FFE0E6',
  silver: '#C4C4C4',
  lavenderBlue: '#E7F0FE',
  lavenderBlueDark: '#0946AA',
  cobalt: '#0946AA',
  tamarillo: '#971128',
  blueGray: '#454D54',
  blueDark: '#265280',
  blueLink: '#0078B3',
  promotions: '#FFEEB3',
  blueDarkMedium: '#215CB0',
  neutral700: '#5C7389',
  neutral800: '#394C60',
  success500: '#10935C',
  info900: '#074583',
  secondarys: {secondary200: '#2F4559', secondary700: '#1A2732'},
  tertiary: {tertiary600: '#009940'},
  neutrals: {neutralsGray500: '#627384', neutralsGray600: '#8F99A3', neutralsGray700: '#67737E'},
  semantic: {info: {info500: '#0B73DA'}},
};

/**
 * Font sizes are shares of the window's width: at 360 wide, `m` is 360 * 0.042 = 15.12, while the
 * theme in `appTheme` gives 15.84.
 */
const TallimoTheme = {
  zero: 0,
  HEIGHT,
  WIDTH: omit(lengths.WIDTH, 'md', 'lg', 'xxl', 'xxxl'),
  H,
  W: lengths.W,
  FONT_SIZE: {
    xxs: windowWidth * 0.018,
    xs: windowWidth * 0.028,
    s: windowWidth * 0.0336,
    m: windowWidth * 0.042,
    l: windowWidth * 0.049,
    xl: windowWidth * 0.0504,
    xxl: windowWidth * 0.0588,
  },
  BORDER_RADIUS: {...radii, md: 12},
  PALETTE,
};

/**
 * `SIZE` holds percentages as text, which serve as style values but cannot be calculated with,
 * unlike the numbers in `BORDER_RADIUS`.
 */
const Theme = {
  SIZE: parentShares,
  BORDER_RADIUS: radii,
  SPACING_W: lengths.SPACING_W,
  SPACING_H: lengths.SPACING_H,
  FONT_SIZE: omit(lengths.FONT_SIZE, 'xxs_0', 'xs_2'),
  PALETTE: oldPalette,
};

const MainNavigationStyles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    padding: H.s * 1.4,
    borderWidth: 2,
    borderColor: PALETTE.secondary,
    backgroundColor: PALETTE.primary,
  },
  containerIcon: {alignItems: 'center', justifyContent: 'center', borderWidth: 2},
});

/**
 * The tab's height is `'90%'`, a share of the bar around it.
 */
const WelcomeNavigatorStyles = StyleSheet.create({
  tabBar: {height: HEIGHT.l * 2, backgroundColor: PALETTE.secondary, borderTopColor: 'transparent'},
  tab: {height: Theme.SIZE.xl},
});

/** The older screens' tokens as the help center and the parts it shares know them, in other colours and font sizes. */
export const theme = {
  TallimoTheme,
  Theme,
  TYPOGRAPHY: {bold: {fontWeight: 'bold'}} as const,
  MainNavigationStyles,
  WelcomeNavigatorStyles,
};
