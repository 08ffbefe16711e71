import type {Ref} from 'react';
import {
  Platform,
  TouchableOpacity,
  type GestureResponderEvent,
  type TouchableOpacityProps,
  type View,
} from 'react-native';
import {wrapTexts} from './Box';
import {resolveBoxProps, type BoxTokens} from './boxStyle';
import {call} from './serverValues';

export interface TouchableProps extends BoxTokens, Omit<TouchableOpacityProps, 'ref'> {
  ref?: Ref<View>;
}

export function Touchable({children, onPress, activeOpacity = 0.7, role, ...props}: TouchableProps) {
  const canPress = typeof onPress === 'function';
  const isChoice = role === 'checkbox' || role === 'radio';

  return (
    <TouchableOpacity
      focusable={canPress}
      {...resolveBoxProps(props)}
      {...(Platform.OS === 'web' && isChoice && !props.disabled && pressOnSpace(onPress))}
      role={role ?? (canPress && !props.accessibilityRole ? 'button' : undefined)}
      activeOpacity={activeOpacity}
      onPress={(event) => call(onPress, event)}
    >
      {wrapTexts(children)}
    </TouchableOpacity>
  );
}

/** Browsers leave the space bar to the page, and the touchable takes it for buttons only. */
function pressOnSpace(onPress: TouchableProps['onPress']) {
  return {
    onKeyDownCapture: (event: KeyboardEvent) => {
      if (event.key !== ' ') return;
      event.preventDefault();
      if (!event.repeat) call(onPress, event as unknown as GestureResponderEvent);
    },
  };
}
