import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';

/** The bar with what can be done at the foot of a page. */
export function BottomActionsContainer({children}: {children: ReactNode}) {
  const insets = useSafeAreaInsets();
  const {style} = useThemedStyleAdapter(createStyles, {insets});

  return <View style={style.bar}>{children}</View>;
}

const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      width: '100%',
      paddingTop: spacing.m,
      paddingHorizontal: spacing.xs,
      paddingBottom: Math.max(spacing.m, insets.bottom),
      borderTopLeftRadius: resPx(16),
      borderTopRightRadius: resPx(16),
      backgroundColor: colors.neutrals.white,
      boxShadow: `0 ${resPx(-4)}px ${resPx(16)}px rgba(26, 39, 50, 0.08)`,
    },
  });
