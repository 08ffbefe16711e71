import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';

const BARS = [0, 1, 2, 3, 4, 5, 6];

/** Stands in place of debts until the first ones are there. */
export function Loading({testID = 'loading'}: {testID?: string}) {
  const {style} = useThemedStyleAdapter(loadingStyles);

  return (
    <Pulse aria-busy style={style.container} testID={testID}>
      {BARS.map((bar) => (
        <View key={bar} style={style.bar} />
      ))}
    </Pulse>
  );
}

const loadingStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    container: {flex: 1, overflow: 'hidden', paddingHorizontal: spacing.m, paddingTop: spacing.m},
    bar: {height: resPx(72), marginBottom: resPx(16), borderRadius: resPx(12), backgroundColor: '#E0E0E0'},
  });
