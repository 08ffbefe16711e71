/*
 * Lays its children out in a full-width bar with rounded upper corners, coloured and spaced by the
 * theme.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

interface BottomActionsContainerProps {
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The bar with the main buttons at the foot of the inventory's screens. */
export function BottomActionsContainer({children, containerStyle}: BottomActionsContainerProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  // The caller's style comes last, so it wins over the bar's own where both set the same property.
  return <View style={[style.bar, containerStyle]}>{children}</View>;
}

/**
 * The shadow is moved up by 2px, since the content that it sets the bar off from lies above.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    bar: {
      zIndex: 999,
      width: '100%',
      gap: spacing.xs,
      padding: spacing.m,
      borderTopLeftRadius: corners.xxl,
      borderTopRightRadius: corners.xxl,
      backgroundColor: colors.neutrals.white,
      boxShadow: '0 -2px 12px rgba(26, 39, 50, 0.08)',
    },
  });
