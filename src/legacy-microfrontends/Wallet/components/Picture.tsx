import {Image, Platform, type ImageProps} from 'react-native';
import {keepStyle} from '../utils/keepStyle';

/** An image that is left out when its source is no picture, as the back end may send. */
export function Picture({source, style, ...imageProps}: Partial<ImageProps>) {
  return isPicture(source) ? <Image {...imageProps} source={source} style={keepStyle(style)} /> : null;
}

function isPicture(source: unknown): source is ImageProps['source'] {
  // A phone knows the app's own pictures by their number.
  if (typeof source === 'number') return Platform.OS !== 'web';
  if (typeof source !== 'object' || source === null) return false;
  return !('uri' in source) || typeof source.uri === 'string';
}
