/*
 * Makes the placeholders shown during loading, each a pulsing stack of grey bars that differs in
 * height, count and test id.
 */
import {resPx} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';

/**
 * Returns a component, so it is called once per placeholder at module level; calling it during a
 * render would create a new type and remount the bars each time.
 */
const drawBars = (defaultTestID: string, height: number, count = 1) =>
  function BarsLoading({testID = defaultTestID}: {testID?: string}) {
    return (
      <Pulse aria-busy testID={testID} style={styles.bars}>
        {Array.from({length: count}, (_, index) => (
          <View key={index} style={[styles.bar, {height: resPx(height)}]} />
        ))}
      </Pulse>
    );
  };

/** What a figure, the earnings and the payment methods look like while they load. */
export const LabelLoading = drawBars('label-loading', 23);
export const RevenueLoading = drawBars('revenue-loading', 270);
/**
 * Four bars of 50 with three gaps of 15 take up 245 in height, before resPx scales them.
 */
export const PaymentCardLoading = drawBars('payment-card-loading', 50, 4);

const styles = StyleSheet.create({
  bars: {width: '100%', gap: resPx(15)},
  bar: {borderRadius: resPx(12), backgroundColor: '#E0E0E0'},
});
