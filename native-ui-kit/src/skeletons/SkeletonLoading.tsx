/*
 * Draws a loading placeholder as a grid: a pulsing row holds one view per column track, and blocks
 * lie absolutely inside their column at offsets summed from the row tracks. The grid reads the
 * placing props straight from its child elements, so a component that wraps a block has to carry
 * those props itself.
 */
import {Children, type ReactElement, type ReactNode} from 'react';
import {StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native';
import {colors} from '../theme/colors';
import {Pulse} from './Pulse';
import {isSpacer, placeRows, type ColumnTrack, type RowTrack} from './tracks';

interface SkeletonRectProps {
  /**
   * Counted from 1, as is `column`, with spacers left out.
   */
  row: number;
  column: number;
  rowSpan?: number;
  width?: number;
  rx?: number;
  ry?: number;
}

/** One grey block; the surrounding `SkeletonLoading` places it. */
export function SkeletonRect({rx = 6, ry = rx}: SkeletonRectProps) {
  // The larger radius wins, so rx 6 with ry 3 gives 6.
  return <View style={[styles.block, {borderRadius: Math.max(rx, ry)}]} />;
}

interface SkeletonLoadingProps {
  rows: RowTrack[];
  columns: ColumnTrack[];
  /** Makes the placeholder exactly as tall as its rows. */
  inferHeight?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function SkeletonLoading({rows, columns, inferHeight = false, style, children}: SkeletonLoadingProps) {
  const blocks = Children.toArray(children) as ReactElement<SkeletonRectProps>[];
  const height = rows.reduce<number>((sum, track) => sum + (typeof track === 'object' ? track.spacer : track), 0);

  const renderColumn = (track: ColumnTrack, index: number) => {
    if (isSpacer(track)) return <View key={index} style={sizeColumn(track.spacer)} />;

    // With columns [40, gap(8), '1fr'] the last track has index 2 but is column 2.
    const column = columns.slice(0, index + 1).filter((other) => !isSpacer(other)).length;
    const ownBlocks = blocks.filter(({props}) => props.column === column);
    // Absolute blocks don't stretch their parent, so an 'auto' column needs this width; a block
    // without a width counts as 0.
    const widest = Math.max(0, ...ownBlocks.map(({props}) => props.width ?? 0));

    return (
      <View key={index} style={sizeColumn(track === 'auto' ? widest : track)}>
        {ownBlocks.map((block) => {
          const {row, rowSpan = 1, width = '100%' as DimensionValue} = block.props;
          return (
            <View key={block.key} style={[styles.place, placeRows(rows, row, rowSpan), {width}]}>
              {block}
            </View>
          );
        })}
      </View>
    );
  };

  return (
    <Pulse aria-busy style={[styles.grid, inferHeight ? {height} : styles.filling, style]}>
      {columns.map(renderColumn)}
    </Pulse>
  );
}

const sizeColumn = (size: number | '1fr'): ViewStyle => (size === '1fr' ? {flex: 1} : {width: size});

const styles = StyleSheet.create({
  grid: {flexDirection: 'row'},
  filling: {flex: 1},
  place: {position: 'absolute', left: 0},
  block: {flex: 1, backgroundColor: colors.neutrals.gray_300},
});
