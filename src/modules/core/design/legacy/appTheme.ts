import {lengths, windowWidth} from './sharedTokens';

const {HEIGHT, WIDTH, H, W, SPACING_H, FONT_SIZE} = lengths;

/** Sizes and colours of the older screens, as large as the window was at the start. New screens use the kit's theme. */
export const TallimoTheme = {
  HEIGHT,
  WIDTH,
  H,
  W,
  FONT_SIZE: {m: windowWidth * 0.044},
  BORDER_RADIUS: {m: 15, md: 12},
  PALETTE: {
    black: '#1A2732',
    blueGray: '#394C60',
    green: '#10935C',
    greenMedium: '#10935C',
    redDark: '#CC3E33',
    secondary: '#1A2732',
    silver: '#C3CCD5',
    white: '#FFFFFF',
    secondarys: {secondary500: '#394C60', secondary700: '#1A2732'},
    neutrals: {
      neutralsGray200: '#F3F5F7',
      neutralsGray300: '#C3CCD5',
      neutralsGray350: '#ECEEEF',
      neutralsGray400: '#DDE2E8',
      neutralsGray500: '#5C7389',
      neutralsGray600: '#8799AB',
    },
  },
};

/** The first tokens of all. */
export const Theme = {SPACING_H, FONT_SIZE};
