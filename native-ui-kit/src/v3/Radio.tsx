import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapterV1} from './useThemedStyleAdapterV1';

export interface RadioProps {
  checked?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Only the disc; presses belong to the row around it. */
export function Radio({checked = false, disabled = false, style: ownStyle}: RadioProps) {
  const {style} = useThemedStyleAdapterV1(radioStyles, {checked, disabled});

  return (
    <View style={[style.box, ownStyle]}>
      <View style={style.disc}>
        <View style={style.dot} />
      </View>
    </View>
  );
}

function radioStyles({colors}: TallimoTheme, {checked, disabled}: {checked: boolean; disabled: boolean}) {
  const {white, gray_400, gray_500, gray_600} = colors.neutrals;
  const hasRing = disabled || !checked;

  const findFill = () => {
    if (disabled) return gray_400;
    return checked ? colors.semantic.success.success_500 : white;
  };
  const findDot = () => {
    if (!checked) return 'transparent';
    return disabled ? gray_600 : white;
  };

  return StyleSheet.create({
    box: {alignItems: 'center', justifyContent: 'center', alignSelf: 'center', padding: resPx(17)},
    disc: {
      width: resPx(20),
      height: resPx(20),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: hasRing ? resPx(2) : 0,
      borderColor: disabled ? gray_500 : gray_600,
      borderRadius: resPx(20) / 2,
      backgroundColor: findFill(),
    },
    dot: {width: resPx(10), height: resPx(10), borderRadius: resPx(10) / 2, backgroundColor: findDot()},
  });
}
