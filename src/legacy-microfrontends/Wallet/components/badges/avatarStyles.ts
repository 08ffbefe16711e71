/*
 * Builds the size and colour tables for avatars from the design tokens. The size tables share the
 * names lg, md and sm, so one size name fits both the circle and its content.
 */
import {colors, spacing, typographies, type ColorPath} from '../foundations/tokens';

const {neutrals, primary, semantic} = colors;

export const avatarSizes = {lg: spacing.xxxl, md: spacing.xl, sm: spacing.l};

/**
 * The first is a raw colour for the icon or letters, the second a token path, which is what the
 * box's background takes.
 */
const look = (color: string, backgroundColor: ColorPath) => ({color, backgroundColor});

export const avatarColors = {
  green: look(semantic.success[500], 'semantic.success.100'),
  gray: look(neutrals[700], 'neutrals.300'),
  red: look(semantic.danger[500], 'semantic.danger.100'),
  blue: look(semantic.info[500], 'semantic.info.100'),
  orange: look(semantic.warning[500], 'semantic.warning.100'),
  yellow: look(primary[900], 'primary.100'),
};

export type AvatarColor = keyof typeof avatarColors;

export const iconAvatarStyles = {
  colors: avatarColors,
  sizes: {lg: spacing.l, md: spacing.m, sm: spacing.sm},
};

/**
 * Shares the circle's own sizes, so a picture fills it.
 */
export const imageAvatarStyles = {colors: avatarColors, sizes: avatarSizes};

export const initialsAvatarStyles = {
  colors: avatarColors,
  sizes: {lg: typographies.m, md: typographies.xs, sm: typographies.xxs},
};

export const avatarStyles = {icon: iconAvatarStyles, image: imageAvatarStyles, initials: initialsAvatarStyles};
