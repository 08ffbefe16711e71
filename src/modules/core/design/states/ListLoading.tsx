/*
 * Draws pulsing bars where the rows of a list will come, along with a spoken notice for a long
 * wait.
 */
import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';
import {SpokenLoading} from './SpokenLoading';

/**
 * Seven bars, each number being its key. The container clips its overflow, so bars that don't fit
 * are cut off.
 */
const BARS = [0, 1, 2, 3, 4, 5, 6];

interface ListLoadingProps {
  /** As high as a row will be. */
  rowHeight: number;
  testID?: string;
}

/** Stands in place of a list until its first rows are there. */
export function ListLoading({rowHeight, testID = 'loading'}: ListLoadingProps) {
  // Pass rowHeight unscaled, because the styles put it through resPx.
  const {style} = useThemedStyleAdapter(createStyles, {rowHeight});

  // SpokenLoading stands beside the Pulse, not in it, since screen readers may hold back what
  // changes in an area marked busy.
  return (
    <>
      <Pulse aria-busy style={style.container} testID={testID}>
        {BARS.map((bar) => (
          <View key={bar} style={style.bar} />
        ))}
      </Pulse>
      <SpokenLoading />
    </>
  );
}

const createStyles = ({colors, spacing, rowHeight}: TallimoTheme & {rowHeight: number}) =>
  StyleSheet.create({
    container: {
      flex: 1,
      overflow: 'hidden',
      paddingHorizontal: spacing.m,
      paddingTop: spacing.m,
      backgroundColor: colors.neutrals.gray_100,
    },
    bar: {height: resPx(rowHeight), marginBottom: resPx(16), borderRadius: resPx(12), backgroundColor: '#E0E0E0'},
  });
