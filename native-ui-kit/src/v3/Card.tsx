/*
 * Draws a framed row around its children, which can be pressed as a whole when `onPress` is given.
 * The state picks the frame's colours and blocks presses when disabled; screen readers hear of a
 * selection only on a card that can be pressed.
 */
import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle} from 'react-native';
import type {TallimoTheme} from '../theme/theme';
import {sayChosen} from '../typography/spokenState';
import {CardContentHorizontal} from './CardContentHorizontal';
import {useThemedStyleAdapterV1} from './useThemedStyleAdapterV1';

export const CardState = {Default: 'default', Selected: 'selected', Disabled: 'disabled'} as const;

type State = (typeof CardState)[keyof typeof CardState];

interface CardProps {
  state?: State;
  onPress?: () => void;
  testID?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/**
 * `onPress` is called through a wrapper, so it gets no press event. `style` goes to the outer
 * frame and `contentStyle` to the padded row inside it.
 */
export function Card({state = CardState.Default, onPress, testID, children, style: ownStyle, contentStyle}: CardProps) {
  const {style} = useThemedStyleAdapterV1(cardStyles, {state});

  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      // Without a press of its own it leaves the focus to what it holds.
      accessible={Boolean(onPress)}
      focusable={Boolean(onPress)}
      {...sayChosen(Boolean(onPress) && state === CardState.Selected)}
      activeOpacity={0.8}
      disabled={state === CardState.Disabled}
      onPress={() => onPress?.()}
      style={[style.frame, ownStyle]}
      testID={testID}
    >
      <View style={[style.content, contentStyle]}>{children}</View>
    </TouchableOpacity>
  );
}

// Lets callers write `Card.ContentHorizontal` with a single import.
Card.ContentHorizontal = CardContentHorizontal;

/**
 * Selecting changes only the border colour; the width stays 2, so the content doesn't shift.
 * Disabled also changes the background and lowers the opacity.
 */
function cardStyles({colors, spacing, corners}: TallimoTheme, {state}: {state: State}) {
  const {white, gray_100, gray_300, gray_500} = colors.neutrals;
  const borderColors: Record<State, string> = {
    default: gray_500,
    selected: colors.semantic.success.success_500,
    disabled: gray_300,
  };
  const isDisabled = state === CardState.Disabled;

  return StyleSheet.create({
    frame: {
      overflow: 'hidden',
      borderWidth: 2,
      borderColor: borderColors[state],
      borderRadius: corners.xl,
      backgroundColor: isDisabled ? gray_100 : white,
      opacity: isDisabled ? 0.7 : 1,
    },
    content: {flexDirection: 'row', alignItems: 'center', padding: spacing.s},
  });
}
