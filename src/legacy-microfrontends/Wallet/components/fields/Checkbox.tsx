/*
 * Draws a checkbox that keeps no state of its own: the caller passes `checked` and changes it in
 * `onPress`. The square is a separate component without a press handler, so a row can reuse the
 * drawing.
 */
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import type {GestureResponderEvent} from 'react-native';
import {Box} from '../foundations/Box';
import {colors, spacing} from '../foundations/tokens';
import {Touchable} from '../foundations/Touchable';
import {CheckMark} from '../icons/Interface';

/**
 * Used both for the square and to work out the touch area, so the two stay in step.
 */
const SIDE = spacing.xxl / 2;

interface CheckboxProps {
  checked?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  accessibilityLabel?: string;
}

export function Checkbox({checked = false, ...touchableProps}: CheckboxProps) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={checked}
      activeOpacity={1}
      style={touchTarget(SIDE)}
      {...touchableProps}
    >
      <CheckSquare isChecked={checked} />
    </Touchable>
  );
}

/** Only the drawing, for rows that take the presses themselves. */
export function CheckSquare({isChecked}: {isChecked: boolean}) {
  // A checked square swaps its border for a fill and a white mark, while width and height stay the
  // same.
  return (
    <Box
      width={SIDE}
      height={SIDE}
      radius="xs"
      align="center"
      justify="center"
      background={isChecked ? 'semantic.success.500' : 'neutrals.white'}
      border={isChecked ? null : '2 solid neutrals.600'}
    >
      {isChecked && <CheckMark fill={colors.neutrals.white} />}
    </Box>
  );
}
