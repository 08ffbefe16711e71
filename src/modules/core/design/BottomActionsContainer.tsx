/*
 * Draws its children in a full-width bar and adds the safe-area inset to the padding at its foot.
 * The insets are read on render and passed to createStyles together with the theme.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';

interface BottomActionsContainerProps {
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The bar with the main buttons at the foot of a page. */
export function BottomActionsContainer({children, containerStyle}: BottomActionsContainerProps) {
  // containerStyle comes last, so it overrides the bar's own values.
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  return <View style={[style.bar, containerStyle]}>{children}</View>;
}

/**
 * paddingBottom wins over padding: with an inset of 34 the foot gets spacing.m + 34, the other
 * sides spacing.m.
 */
const createStyles = ({colors, customCorners, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    bar: {
      zIndex: 999,
      width: '100%',
      gap: spacing.xs,
      padding: spacing.m,
      paddingBottom: spacing.m + insets.bottom,
      borderTopLeftRadius: customCorners.xxl,
      borderTopRightRadius: customCorners.xxl,
      backgroundColor: colors.neutrals.white,
      boxShadow: '0 -2px 12px rgba(26, 39, 50, 0.08)',
    },
  });
