import {resPx} from 'native-ui-kit';
import {Image, StyleSheet, View, type ImageProps} from 'react-native';
import {disabledIcons, icons} from './suggestionPictures';

interface SuggestedIconProps extends Omit<ImageProps, 'source'> {
  /** The key of the suggestion. */
  name?: string;
  disabled?: boolean;
}

export function SuggestedIcon({name = '', disabled = false, ...pictureProps}: SuggestedIconProps) {
  const source = Object.hasOwn(icons, name) ? (disabled ? disabledIcons : icons)[name] : undefined;

  return source ? (
    <Image {...pictureProps} source={source} alt="" style={styles.picture} />
  ) : (
    <View style={styles.picture} />
  );
}

const styles = StyleSheet.create({picture: {width: resPx(70), height: resPx(70)}});
