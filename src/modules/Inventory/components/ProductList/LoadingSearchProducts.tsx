import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';

interface LoadingSearchProductsProps {
  count?: number;
  testID?: string;
}

/** Stands in place of cards that are on their way. */
export function LoadingSearchProducts({count = 8, testID = 'products-loading'}: LoadingSearchProductsProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pulse aria-busy style={style.column} testID={testID}>
      {Array.from({length: count}, (_, index) => (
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
