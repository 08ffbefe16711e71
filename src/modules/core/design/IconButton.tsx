/*
 * Draws an icon or a spinner beside a title, all in one colour that iconButtonStyles picks from
 * disabled. Presses stop for disabled and for disableOnlyEvents, but only disabled changes the
 * colour.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {TouchArea} from 'native-ui-kit/layout/TouchArea';
import {NEARBY_PRESS} from 'native-ui-kit/theme/touchTarget';
import type {ReactNode} from 'react';
import {ActivityIndicator, StyleSheet, TouchableOpacity} from 'react-native';

interface IconButtonProps {
  /**
   * A function, so that the row can hand the icon the same colour as its title.
   */
  icon: (color: string) => ReactNode;
  title: string;
  disabled?: boolean;
  /** Takes no presses and looks as always. */
  disableOnlyEvents?: boolean;
  /**
   * Swaps the icon for a spinner and marks the row as busy; whether it takes presses depends on
   * the two flags above.
   */
  loading?: boolean;
  testID?: string;
  onPress?: () => void;
}

/** One row of a list of actions. */
export function IconButton({
  icon,
  title,
  disabled = false,
  disableOnlyEvents = false,
  loading = false,
  testID,
  onPress,
}: IconButtonProps) {
  const {row, spinner, color} = useThemedStyleAdapter(iconButtonStyles, {disabled}).style;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={loading}
      disabled={disabled || disableOnlyEvents}
      hitSlop={NEARBY_PRESS}
      style={row}
      testID={testID}
      onPress={onPress}
    >
      <TouchArea />
      {loading ? (
        <ActivityIndicator size="small" color={color} style={spinner} testID="icon-button-loading" />
      ) : (
        icon(color)
      )}
      <Typography color={color}>{title}</Typography>
    </TouchableOpacity>
  );
}

/**
 * The colour sits outside StyleSheet.create because it is a plain string for props, not a style.
 */
const iconButtonStyles = ({colors, spacing, disabled}: TallimoTheme & {disabled: boolean}) => ({
  ...StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.m},
    // As wide as the icon, so that the title stays where it is.
    spinner: {width: resPx(24)},
  }),
  color: disabled ? colors.neutrals.gray_700 : colors.neutrals.black,
});
