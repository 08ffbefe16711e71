import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

interface StatRowProps {
  children: ReactNode;
  testID?: string;
}

/** One of the rows that make up a total. */
export function StatRow({children, testID}: StatRowProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.row} testID={testID}>
      {children}
    </View>
  );
}

/** A name that takes the free width, and what stands at the end of its line. */
export function StatRowTitle({children}: {children: ReactNode}) {
  const {style} = useThemedStyleAdapter(createStyles);
  return <View style={style.title}>{children}</View>;
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {gap: spacing.xs, padding: spacing.s, backgroundColor: colors.neutrals.white},
    title: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  });
