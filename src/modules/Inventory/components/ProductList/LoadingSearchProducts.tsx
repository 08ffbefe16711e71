import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';

/** Stands in place of cards that are on their way. */
export function LoadingSearchProducts() {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pulse aria-busy style={style.column} testID="products-loading">
      {Array.from({length: 8}, (_, index) => (
        <View key={index} style={style.card} />
      ))}
    </Pulse>
  );
}

const createStyles = ({corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    column: {gap: spacing.m},
    card: {height: resPx(72), borderRadius: corners.l, backgroundColor: '#E0E0E0'},
  });
