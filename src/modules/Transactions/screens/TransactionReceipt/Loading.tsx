/*
 * Draws a pulsing outline of two blocks and a round button, and marks itself as busy for screen
 * readers.
 */
import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';

/** Stands in place of the receipt until it is there. */
export function Loading({testID = 'transaction-detail-loading'}: {testID?: string}) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pulse aria-busy style={style.page} testID={testID}>
      <View style={[style.block, {height: resPx(428)}]} />
      <View style={[style.block, {height: resPx(104)}]} />
      <View style={style.button} />
    </Pulse>
  );
}

/**
 * The radius of 32 is half of the button's 64, which makes it a circle. Hidden overflow cuts the
 * fixed heights off where the screen is too short for them.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, gap: spacing.m, padding: spacing.m, overflow: 'hidden', backgroundColor: colors.neutrals.gray_100},
    block: {borderRadius: corners.m, backgroundColor: '#E0E0E0'},
    button: {
      width: resPx(64),
      height: resPx(64),
      borderRadius: resPx(32),
      alignSelf: 'center',
      backgroundColor: '#E0E0E0',
    },
  });
