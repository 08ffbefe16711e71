/*
 * Passes view props on to a View whose border and background follow isDisabled.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View, type ViewProps} from 'react-native';

interface CardProps extends ViewProps {
  /**
   * Changes the colours only; controls inside the card still take presses.
   */
  isDisabled?: boolean;
}

/** A bordered box around a row or a group. */
export function Card({isDisabled = false, style, ...viewProps}: CardProps) {
  // style is taken out of viewProps, so it is merged after the card's own instead of replacing it.
  const {card} = useThemedStyleAdapter(createStyles, {isDisabled}).style;
  return <View {...viewProps} style={[card, style]} />;
}

function createStyles({colors, corners, spacing, isDisabled}: TallimoTheme & {isDisabled: boolean}) {
  const {white, gray_200, gray_300, gray_500} = colors.neutrals;

  return StyleSheet.create({
    card: {
      paddingHorizontal: spacing.m,
      paddingVertical: spacing.s,
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: isDisabled ? gray_300 : gray_500,
      backgroundColor: isDisabled ? gray_200 : white,
    },
  });
}
