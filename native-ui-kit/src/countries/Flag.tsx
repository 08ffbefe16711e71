import {Image, StyleSheet, type ImageSourcePropType} from 'react-native';
import {colors} from '../theme/colors';

const NO_COUNTRY: ImageSourcePropType = require('../icons/images/info.png');

/** A country's flag in a round frame, or an info mark while no country is known. */
export function Flag({flag = NO_COUNTRY, size}: {flag?: ImageSourcePropType; size: number}) {
  return (
    <Image
      source={flag}
      resizeMode="cover"
      alt=""
      style={[styles.frame, {width: size, height: size, borderRadius: size / 2}]}
    />
  );
}

const styles = StyleSheet.create({
  // Keeps the white of a flag apart from a white page.
  frame: {borderWidth: StyleSheet.hairlineWidth, borderColor: colors.neutrals.gray_500},
});
