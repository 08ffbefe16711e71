import {StyleSheet, type StyleProp} from 'react-native';

/** Leaves out what is no style, as the back end may send: a browser throws at a text in its place. */
export function keepStyle<Style extends object>(style: StyleProp<Style>) {
  const ownStyle = StyleSheet.flatten(style);
  const isStyle = typeof ownStyle === 'object' && ownStyle !== null && !('0' in ownStyle);
  return isStyle ? ownStyle : undefined;
}
