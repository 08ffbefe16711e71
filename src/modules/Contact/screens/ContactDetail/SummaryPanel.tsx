import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

/** Groups what belongs together. */
export function SummaryPanel({children}: {children: ReactNode}) {
  const {style} = useThemedStyleAdapter(createStyles);
  return <View style={style.panel}>{children}</View>;
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    panel: {gap: spacing.m, padding: spacing.m, borderRadius: resPx(10), backgroundColor: colors.neutrals.white},
  });
