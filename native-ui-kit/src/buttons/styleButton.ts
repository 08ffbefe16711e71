import {StyleSheet, type ViewStyle} from 'react-native';
import {dropShadow} from '../theme/dropShadow';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';

export const ButtonTypes = {
  DefaultV2: 'defaultV2',
  DefaultV2Outlined: 'defaultV2Outlined',
  Ghost: 'ghost',
  Danger: 'danger',
  Primary: 'primary',
  Printer: 'printer',
  Success: 'success',
  Default: 'default',
  Disabled: 'disabled',
  DisabledWhite: 'disabledWhite',
  Outlined: 'outlined',
} as const;

export const ButtonSize = {Large: 'l', Medium: 'm', Small: 's', XSmall: 'xs'} as const;

export type ButtonType = (typeof ButtonTypes)[keyof typeof ButtonTypes];
export type ButtonSize = (typeof ButtonSize)[keyof typeof ButtonSize];
export type ContentAlign = 'center' | 'left' | 'right';

interface StyleValues {
  type: ButtonType;
  /** The type, or how the button looks instead while it is disabled. */
  look: ButtonType;
  size: ButtonSize;
  useRadius: boolean;
  widthShadow: boolean;
  contentAlign: ContentAlign;
}

export function styleButton(values: TallimoTheme & StyleValues) {
  const {colors, spacing, corners, customCorners, typographies, type, look, size} = values;
  const {white, gray_400, gray_500, gray_600, gray_900} = colors.neutrals;
  const {secondary_700} = colors.secondary;
  const isV2 = type === ButtonTypes.DefaultV2 || type === ButtonTypes.DefaultV2Outlined;

  const looks: Record<ButtonType, {label: string; surface?: ViewStyle}> = {
    default: {label: secondary_700},
    defaultV2: {label: white, surface: {backgroundColor: gray_900}},
    defaultV2Outlined: {label: gray_900, surface: {backgroundColor: white, borderWidth: 2, borderColor: gray_900}},
    primary: {label: secondary_700, surface: {backgroundColor: colors.primary.primary_500}},
    outlined: {label: secondary_700, surface: {backgroundColor: white, borderWidth: 0.5, borderColor: secondary_700}},
    success: {label: white, surface: {backgroundColor: colors.tertiary.tertiary_600}},
    danger: {label: white, surface: {backgroundColor: colors.semantic.danger.danger_700}},
    ghost: {label: secondary_700, surface: {backgroundColor: 'transparent'}},
    printer: {label: secondary_700},
    disabled: {label: gray_600, surface: {backgroundColor: gray_400}},
    disabledWhite: {label: white, surface: {backgroundColor: gray_500}},
  };

  const iconColors: Partial<Record<ButtonType, string>> = {
    primary: secondary_700,
    outlined: secondary_700,
    printer: secondary_700,
    ghost: secondary_700,
    success: white,
    danger: white,
    defaultV2: white,
    disabled: gray_600,
  };

  const insets: Record<ButtonSize, ViewStyle> = {
    l: {paddingVertical: spacing.s},
    m: {paddingVertical: spacing.xs},
    s: {paddingVertical: spacing.xxs},
    xs: {paddingVertical: spacing.xxxs},
  };
  const typeInsets: Partial<Record<ButtonType, Partial<Record<ButtonSize, ViewStyle>>>> = {
    defaultV2: {l: {paddingVertical: resPx(11)}},
    defaultV2Outlined: {
      l: {paddingTop: resPx(10), paddingBottom: resPx(11)},
      m: {paddingVertical: spacing.xxs},
      s: {paddingVertical: spacing.xxxs},
    },
  };

  const findRadius = () => {
    if (isV2) return customCorners.l;
    if (type === ButtonTypes.Printer) return corners.l;
    return values.useRadius ? customCorners.xxl : corners.s;
  };

  return StyleSheet.create({
    button: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: ALIGNMENTS[values.contentAlign],
      borderRadius: findRadius(),
      ...(typeInsets[type]?.[size] ?? insets[size]),
      ...looks[look]?.surface,
      ...(values.widthShadow && dropShadow(spacing.l)),
    },
    // As high as a line of text, so that a spinner in its place doesn't move the page.
    content: {
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: typographies[isV2 ? 'm' : size]?.lineHeight,
    },
    label: {flexShrink: 1, color: looks[look]?.label ?? secondary_700, ...(isV2 && typographies.m)},
    icon: {color: iconColors[type]},
    iconBox: {marginTop: 2},
  });
}

const ALIGNMENTS = {center: 'center', left: 'flex-start', right: 'flex-end'} as const;
