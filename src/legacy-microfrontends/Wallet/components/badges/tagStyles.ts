/*
 * Turns the design tokens into the colours and measures of a tag. Both hierarchies have the same
 * colour names, so a colour stays valid when the hierarchy changes.
 */
import {resPx} from 'native-ui-kit';
import {colors, spacing} from '../foundations/tokens';

const {neutrals, primary, semantic} = colors;

/**
 * One content colour for the icon, text and cross.
 */
const oneColor = (bg: string, content: string) => ({bg, icon: content, text: content, close: content});

/**
 * The cross is set after the spread, so its 500 shade replaces the 900 that the icon and text
 * keep.
 */
const tint = (shades: {100: string; 500: string; 900: string}) => ({
  ...oneColor(shades[100], shades[900]),
  close: shades[500],
});

export const tagColors = {
  primary: {
    gray: oneColor(neutrals[800], neutrals.white),
    green: oneColor(semantic.success[500], neutrals.white),
    blue: oneColor(semantic.info[500], neutrals.white),
    orange: oneColor(semantic.warning[500], neutrals.white),
    red: oneColor(semantic.danger[500], neutrals.white),
    yellow: oneColor(primary[500], neutrals[900]),
  },
  secondary: {
    gray: oneColor(neutrals[400], neutrals[800]),
    green: tint(semantic.success),
    blue: tint(semantic.info),
    orange: tint(semantic.warning),
    red: tint(semantic.danger),
    yellow: oneColor(primary[100], neutrals[900]),
  },
};

/**
 * The cross measures 12 in both sizes; just the text and icon grow.
 */
export const tagSizes = {
  sm: {text: 'xs', icon: resPx(12), close: resPx(12)},
  md: {text: 'sm', icon: resPx(16), close: resPx(12)},
} as const;

export const tagStyles = {paddingVertical: resPx(2), paddingHorizontal: spacing.xs, maxWidth: '100%'} as const;
