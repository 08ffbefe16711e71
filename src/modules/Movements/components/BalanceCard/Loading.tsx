import {resPx} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

/** Stands in place of a figure that is on its way. */
export const Loading = ({containerStyle}: {containerStyle?: StyleProp<ViewStyle>}) => (
  <Pulse aria-busy style={[styles.bar, containerStyle]} />
);

const styles = StyleSheet.create({
  bar: {width: '100%', height: resPx(24), borderRadius: resPx(6), backgroundColor: '#E0E0E0'},
});
