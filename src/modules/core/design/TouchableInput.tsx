import {resPx, resText, SpokenText, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

interface TouchableInputProps {
  label?: string;
  placeholder?: string;
  value?: string;
  /** Drawn at the end of the field. */
  icon?: ReactNode;
  isRequired?: boolean;
  disabled?: boolean;
  error?: string;
  testID?: string;
  onPress?: () => void;
}

/** Looks like a field, but a press opens a picker in place of the keyboard. */
export function TouchableInput({
  label,
  placeholder,
  value,
  icon,
  isRequired = false,
  disabled = false,
  error,
  testID,
  onPress,
}: TouchableInputProps) {
  const {style} = useThemedStyleAdapter(touchableInputStyles, {isEmpty: !value, hasError: Boolean(error), disabled});

  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      style={style.container}
      testID={testID}
      onPress={onPress}
    >
      {label && (
        <Typography fontWeight="800" textStyle={style.label}>
          {label}
          {isRequired && <Typography textStyle={style.requiredMark}> *</Typography>}
        </Typography>
      )}
      <View style={style.field}>
        <Typography numberOfLines={1} textStyle={style.text}>
          {value || placeholder}
        </Typography>
        {icon}
      </View>
      {error && (
        <SpokenText variant="xs" textStyle={style.error}>
          {error}
        </SpokenText>
      )}
    </TouchableOpacity>
  );
}

interface StyleValues {
  isEmpty: boolean;
  hasError: boolean;
  disabled: boolean;
}

function touchableInputStyles({colors, spacing, isEmpty, hasError, disabled}: TallimoTheme & StyleValues) {
  const {white, gray_500, gray_700, gray_900} = colors.neutrals;
  const {danger_500} = colors.semantic.danger;
  const labelText = {fontSize: resText(14), lineHeight: resText(20)};

  return StyleSheet.create({
    container: {gap: spacing.xxxs, opacity: disabled ? 0.5 : 1},
    label: labelText,
    requiredMark: {...labelText, color: danger_500},
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      height: resPx(48),
      paddingVertical: spacing.s,
      paddingHorizontal: spacing.m,
      borderWidth: resPx(2),
      borderRadius: spacing.s,
      borderColor: hasError ? danger_500 : gray_500,
      backgroundColor: white,
    },
    text: {
      flex: 1,
      fontSize: resText(16),
      lineHeight: resText(24),
      color: isEmpty ? gray_700 : gray_900,
    },
    error: {color: danger_500},
  });
}
