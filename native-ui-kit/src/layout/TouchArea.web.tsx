import {StyleSheet, View} from 'react-native';
import {SMALLEST_TARGET} from '../theme/touchTarget';

/** Stands first in a pressable and makes it large enough for a thumb, as browsers know no `hitSlop`. */
export const TouchArea = () => <View style={styles.area} />;

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: SMALLEST_TARGET,
    minHeight: SMALLEST_TARGET,
    transform: 'translate(-50%, -50%)',
  },
});
