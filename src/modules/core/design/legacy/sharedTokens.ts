/*
 * Works out the lengths on which both sets of older tokens rest. The window is read once, while
 * the module loads, so turning or resizing it later changes nothing. If it is wider than a column
 * may be, a phone's size stands in for it before the lengths are made.
 */
import {MAX_COLUMN_WIDTH, phoneHeight, phoneWidth} from 'native-ui-kit/theme/sizes';
import {createOldLengths} from 'native-ui-kit/theme/tallimoOldTheme';
import {Dimensions} from 'react-native';

const window = Dimensions.get('window');

// Shares of a tablet's or a browser's window would be far too large.
const isPhone = window.width <= MAX_COLUMN_WIDTH;

/**
 * Width and height hang on the same test, so they never mix two screens: 1920 by 1080 becomes 390
 * by 844.
 */
export const windowWidth = isPhone ? window.width : phoneWidth;
export const windowHeight = isPhone ? window.height : phoneHeight;

export const lengths = createOldLengths(windowWidth, windowHeight);

/**
 * Fixed numbers, which do not grow with the window.
 */
export const radii = {xs: 5, s: 10, m: 15, l: 20, xl: 25};

/** Shares of the parent's size. */
export const parentShares = {
  xxs: '7%',
  xs: '10%',
  xs_0: '15%',
  xs_1: '20%',
  s: '25%',
  s_1: '35%',
  s_2: '45%',
  m: '50%',
  m_1: '60%',
  m_2: '70%',
  l: '75%',
  l_2: '80%',
  xl: '90%',
  xl_0: '95%',
  full: '100%',
} as const;

export const oldPalette = {
  primary: '#FED209',
  primaryLight: '#fcf5d6',
  secondary: '#1D7874',
  secondaryLight: '#40a09b',
  green: '#44B700',
  red: '#D74A37',
  darkGray: '#4D4637',
  orange: '#FF9500',
  blue: '#3C668C',
  mediumGray: '#ABABAB',
  mediumLightgray: '#E6E6E6',
  ligthGray: '#D9D9D9',
  gray: '#98A3AC',
  black: '#000000',
  white: '#FFFFFF',
  malachite: '#00CC55',
  rose: '#FF0059',
  chambray: '#3C668C',
  pippin: '#FFE0E6',
};
