/*
 * Wraps its children in a padded grey box with rounded corners.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

/** Sets a result or an example off from the fields. */
export function GreyBlock({children}: {children: ReactNode}) {
  const {style} = useThemedStyleAdapter(createStyles);
  return <View style={style.block}>{children}</View>;
}

/**
 * `gap` spaces the children, so they need no margins of their own, as with the label and price in
 * `PriceCalculatorForm`.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    block: {
      gap: spacing.xxxs,
      padding: spacing.m,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.gray_100,
    },
  });
