import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {Pressable, StyleSheet, View} from 'react-native';
import {TallimoTheme} from './legacy/appTheme';

const {H, W, PALETTE} = TallimoTheme;

interface SwitchProps {
  isChecked: boolean;
  /** The caller decides what becomes of the press. */
  change: () => void;
  testID?: string;
  accessibilityLabel?: string;
  'aria-labelledby'?: string;
}

export function Switch({isChecked, change, ...pressableProps}: SwitchProps) {
  return (
    <Pressable role="switch" aria-checked={isChecked} style={target} onPress={change} {...pressableProps}>
      {({pressed}) => (
        <View style={[styles.track, isChecked && styles.trackOn, pressed && styles.pressed]}>
          <View style={styles.knob} />
        </View>
      )}
    </Pressable>
  );
}

const WIDTH = W.l * 2.65;
const target = touchTarget(WIDTH, H.l);

const styles = StyleSheet.create({
  track: {
    width: WIDTH,
    height: H.l,
    alignItems: 'flex-start',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: PALETTE.silver,
  },
  trackOn: {alignItems: 'flex-end', backgroundColor: PALETTE.greenMedium},
  pressed: {opacity: 0.5},
  knob: {width: W.l * 1.35, height: H.l * 0.85, marginHorizontal: 3, borderRadius: 20, backgroundColor: PALETTE.white},
});
