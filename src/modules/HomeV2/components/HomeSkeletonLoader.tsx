/*
 * Lays out fixed grey blocks within a side margin by handing Placeholder a list of places and
 * sizes.
 */
import {resPx} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {Placeholder} from './Placeholder';

/** Stands in the Home tab while there is no layout yet. */
export function HomeSkeletonLoader({testID}: {testID?: string}) {
  // Each block gives left, top, width, height and corner radius. Placeholder positions them
  // absolutely, so they don't stretch it: the lowest ends at 550 + 20 = 570, within the height of
  // 596.
  return (
    <View style={styles.place} testID={testID}>
      <Placeholder
        height={596}
        blocks={[
          [0, 0, '40%', 24, 4],
          [0, 40, '30%', 108, 12],
          ['35%', 40, '30%', 108, 12],
          ['70%', 40, '30%', 108, 12],
          [0, 164, '100%', 132, 16],
          [0, 312, '40%', 24, 4],
          ['4%', 357, '22%', 70, 12],
          ['39%', 357, '22%', 70, 12],
          ['74%', 357, '22%', 70, 12],
          [0, 436, '30%', 20, 4],
          ['35%', 436, '30%', 20, 4],
          ['70%', 436, '30%', 20, 4],
          ['4%', 471, '22%', 70, 12],
          [0, 550, '30%', 20, 4],
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({place: {marginHorizontal: resPx(16)}});
