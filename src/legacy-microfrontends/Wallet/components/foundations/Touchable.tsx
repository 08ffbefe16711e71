import type {Ref} from 'react';
import {TouchableOpacity, type TouchableOpacityProps, type View} from 'react-native';
import {wrapTexts} from './Box';
import {resolveBoxProps, type BoxTokens} from './boxStyle';
import {call} from './serverValues';

export interface TouchableProps extends BoxTokens, Omit<TouchableOpacityProps, 'ref'> {
  ref?: Ref<View>;
}

export function Touchable({children, onPress, activeOpacity = 0.7, ...props}: TouchableProps) {
  const canPress = typeof onPress === 'function' && props.accessible !== false;

  return (
    <TouchableOpacity
      accessibilityRole={canPress ? 'button' : undefined}
      focusable={canPress}
      {...resolveBoxProps(props)}
      activeOpacity={activeOpacity}
      onPress={(event) => call(onPress, event)}
    >
      {wrapTexts(children)}
    </TouchableOpacity>
  );
}
