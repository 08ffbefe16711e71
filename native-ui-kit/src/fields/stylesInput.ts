import {StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import type {TallimoTheme} from '../theme/theme';
import {FontTypes} from '../typography/tables';
import {noFocusRing} from '../theme/noFocusRing';
import {touchTarget} from '../theme/touchTarget';

export type InputVariant = 'normal' | 'icon' | 'search' | 'ghost' | 'button';

interface StyleValues {
  variant: InputVariant;
  isFocused: boolean;
  hasError: boolean;
  disabled: boolean;
  disabledBorder: boolean;
  iconCount: number;
}

export function stylesInput({colors, spacing, typographies, ...values}: TallimoTheme & StyleValues) {
  const {variant, isFocused, hasError, disabled, disabledBorder, iconCount} = values;
  const {white, gray_300, gray_600, gray_700, gray_800} = colors.neutrals;
  const {secondary_400, secondary_700} = colors.secondary;
  const {danger_500} = colors.semantic.danger;

  const findBorder = (): Pick<ViewStyle, 'borderWidth' | 'borderColor' | 'borderRadius'> => {
    if (disabledBorder) return {borderWidth: 0, borderRadius: 0};
    if (hasError) return {borderWidth: 1, borderColor: danger_500, borderRadius: 3};
    return {borderWidth: 0.3, borderColor: isFocused ? secondary_700 : gray_800, borderRadius: 3};
  };

  const text: TextStyle = {
    ...typographies.m,
    flexShrink: 1,
    minWidth: 0,
    ...noFocusRing,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    fontFamily: FontTypes.Regular,
    color: secondary_700,
  };
  const border = findBorder();
  const fill = {backgroundColor: disabled ? gray_300 : white};
  const row: ViewStyle = {flexDirection: 'row', alignItems: 'center'};
  // Each further icon takes its share of the row.
  const searchWidth: TextStyle = {width: '100%', maxWidth: `${iconCount > 1 ? 90 - 5 * iconCount : 90}%`};

  const variants: Record<InputVariant, {row: ViewStyle; field: TextStyle}> = {
    normal: {row, field: {...text, ...border, flexGrow: 1, backgroundColor: disabled ? gray_300 : undefined}},
    icon: {row: {...row, ...border, ...fill}, field: {...text, height: 40, width: '100%', maxWidth: '90%'}},
    search: {
      row: {...row, ...border, ...fill, paddingHorizontal: spacing.xs},
      field: {...text, ...searchWidth, height: 42},
    },
    button: {
      row: {...row, height: 40, borderWidth: 0, borderRadius: 3, backgroundColor: white},
      field: {...text, ...searchWidth, backgroundColor: white},
    },
    ghost: {
      row: {...row, flexDirection: 'row-reverse', borderBottomWidth: 0.5, borderBottomColor: gray_600},
      field: {...text, flexGrow: 1, paddingLeft: 9, backgroundColor: 'transparent'},
    },
  };
  const isSearch = variant === 'search' || variant === 'button';
  const iconTarget = touchTarget(20);

  return StyleSheet.create({
    label: {color: gray_800},
    row: variants[variant].row,
    field: variants[variant].field,
    selection: {color: gray_700},
    placeholder: {color: gray_700},
    icon: {color: secondary_400},
    iconBox: isSearch
      ? {...iconTarget, marginRight: spacing.wp.xs + iconTarget.marginHorizontal}
      : {alignSelf: 'stretch', justifyContent: 'center', marginLeft: 4, paddingHorizontal: 20},
    error: {marginTop: 4, color: danger_500},
  });
}
