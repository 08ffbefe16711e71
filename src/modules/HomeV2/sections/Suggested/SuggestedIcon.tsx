import {resPx} from 'native-ui-kit';
import {Image, Platform, StyleSheet, View, type ImageProps} from 'react-native';
import {disabledIcons, icons} from './suggestionPictures';

interface SuggestedIconProps extends Omit<ImageProps, 'source'> {
  /** The key of the suggestion. */
  name?: string;
  disabled?: boolean;
}

// Suggestions turn grey when the connection is lost, and then a browser can't load other pictures.
const isTintedInPlace = Platform.OS === 'web';

export function SuggestedIcon({name = '', disabled = false, ...pictureProps}: SuggestedIconProps) {
  const pictures = disabled && !isTintedInPlace ? disabledIcons : icons;
  const source = Object.hasOwn(icons, name) ? pictures[name] : undefined;

  return source ? (
    <Image
      {...pictureProps}
      source={source}
      alt=""
      style={[styles.picture, disabled && isTintedInPlace && styles.grey]}
    />
  ) : (
    <View style={styles.picture} />
  );
}

const styles = StyleSheet.create({
  picture: {width: resPx(70), height: resPx(70)},
  grey: {filter: 'grayscale(1)', opacity: 0.5},
});
