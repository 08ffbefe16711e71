import {resPx, Typography} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

/** Stands in place of a figure that is on its way, as high as the figure will be. */
export const Loading = ({containerStyle}: {containerStyle?: StyleProp<ViewStyle>}) => (
  <Pulse aria-busy style={[styles.bar, containerStyle]}>
    <Typography variant="s">{'\u00a0'}</Typography>
  </Pulse>
);

const styles = StyleSheet.create({
  bar: {width: '100%', borderRadius: resPx(6), backgroundColor: '#E0E0E0'},
});
