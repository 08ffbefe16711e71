import {FontTypes} from 'native-ui-kit';
import {Text, type TextProps} from 'react-native';
import {layOver} from './boxStyle';
import {keepDrawable} from './serverValues';

/** A bold run in a text, in the size and colour of that text. */
export function UnsafeBold({style, children, ...textProps}: TextProps) {
  return (
    <Text allowFontScaling={false} {...textProps} style={layOver({fontFamily: FontTypes.Bold}, style)}>
      {keepDrawable(children)}
    </Text>
  );
}
