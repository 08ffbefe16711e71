import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View, type DimensionValue} from 'react-native';

type Block = [x: DimensionValue, y: number, width: DimensionValue, height: number, radius: number];

/** Grey blocks that keep the place of what is still loading. */
export function Placeholder({height, blocks}: {height: number; blocks: Block[]}) {
  return (
    <Pulse aria-busy style={{height}}>
      {blocks.map(([left, top, width, blockHeight, borderRadius]) => (
        <View key={`${left} ${top}`} style={[styles.block, {left, top, width, height: blockHeight, borderRadius}]} />
      ))}
    </Pulse>
  );
}

const styles = StyleSheet.create({block: {position: 'absolute', backgroundColor: '#E0E0E0'}});
