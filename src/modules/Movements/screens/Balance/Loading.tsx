import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';

const BARS = [0, 1, 2, 3, 4];

/** Stands in place of a list until its first rows are there. */
export function Loading({testID = 'transactions-loading'}: {testID?: string}) {
  const {style} = useThemedStyleAdapter(loadingStyles);

  return (
    <Pulse aria-busy style={style.container} testID={testID}>
      {BARS.map((bar) => (
        <View key={bar} style={style.bar} />
      ))}
    </Pulse>
  );
}

export const loadingStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    container: {
      flex: 1,
      paddingHorizontal: spacing.m,
      paddingTop: spacing.m,
      backgroundColor: colors.neutrals.gray_100,
    },
    bar: {height: resPx(54), marginBottom: resPx(16), borderRadius: resPx(12), backgroundColor: '#E0E0E0'},
  });
