/*
 * Shows a bundled picture by its name, fitted whole into the box that the style gives; an unknown
 * name leaves Image without a source.
 */
import {Image, type ImageSourcePropType, type ImageStyle, type StyleProp} from 'react-native';

const PICTURES: Record<string, ImageSourcePropType | undefined> = {
  ErrorCircle: require('./images/ErrorCircle.png'),
  Notification: require('./images/Notification.png'),
};

export function IconImage({name, style}: {name: string; style?: StyleProp<ImageStyle>}) {
  return <Image source={PICTURES[name]} resizeMode="contain" alt="" style={style} />;
}
