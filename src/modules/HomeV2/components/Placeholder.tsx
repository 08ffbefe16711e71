import {resPx} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View, type DimensionValue} from 'react-native';

type Block = [x: DimensionValue, y: number, width: DimensionValue, height: number, radius: number];

/** Grey blocks, in lengths of the design, that keep the place of what is still loading. */
export function Placeholder({height, blocks}: {height: number; blocks: Block[]}) {
  return (
    <Pulse aria-busy style={{height: resPx(height)}}>
      {blocks.map(([left, y, width, blockHeight, radius]) => (
        <View
          key={`${left} ${y}`}
          style={[styles.block, {left, top: resPx(y), width, height: resPx(blockHeight), borderRadius: resPx(radius)}]}
        />
      ))}
    </Pulse>
  );
}

const styles = StyleSheet.create({block: {position: 'absolute', backgroundColor: '#E0E0E0'}});
