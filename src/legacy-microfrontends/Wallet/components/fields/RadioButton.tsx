/*
 * Draws one choice of a radio group and reports a press on it. The chosen value and the change
 * handler come through context from the RadioGroup above. The button compares its own value with
 * the chosen one and holds no state, so the mark moves once the owner of the group passes a new
 * value.
 */
import {use} from 'react';
import type {GestureResponderEvent} from 'react-native';
import {Box} from '../foundations/Box';
import {call} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {corners, spacing} from '../foundations/tokens';
import {Touchable, type TouchableProps} from '../foundations/Touchable';
import {RadioGroupContext} from './RadioGroup';

interface RadioButtonProps extends TouchableProps {
  value?: unknown;
}

export function RadioButton({value, children, onPress, ...touchableProps}: RadioButtonProps) {
  const group = use(RadioGroupContext);
  // Strict equality keeps '2' and 2 apart. Without the null check, a button that has neither a
  // group nor a value would compare undefined with undefined and look chosen.
  const isChosen = group !== null && group.value === value;

  const press = (event: GestureResponderEvent) => {
    call(onPress, event);
    // A press on the chosen button still runs its onPress, but reports no change.
    if (!isChosen) call(group?.onChange, value as never);
  };

  return (
    <StyledRadioButton {...touchableProps} isChosen={isChosen} onPress={press}>
      <Text expand color="neutrals.800">
        {children}
      </Text>
      <StyledRadioButtonDot isChosen={isChosen} />
    </StyledRadioButton>
  );
}

/**
 * Both borders are 2 wide, so the row keeps its size when the choice moves.
 */
const StyledRadioButton = ({isChosen, ...touchableProps}: TouchableProps & {isChosen: boolean}) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isChosen}
    row
    width="100%"
    align="center"
    radius="m"
    padding="sm m"
    margin={{bottom: 'xs'}}
    background="neutrals.white"
    border={isChosen ? '2 solid semantic.success.500' : '2 solid neutrals.500'}
    {...touchableProps}
  />
);

/**
 * The mark is the border itself, which is thick around a white centre when chosen and 1 wide
 * otherwise.
 */
const StyledRadioButtonDot = ({isChosen}: {isChosen: boolean}) => (
  <Box
    width="m"
    height="m"
    radius={spacing.m}
    margin={{right: 'xs'}}
    background="neutrals.white"
    border={isChosen ? `${corners.xs} solid semantic.success.500` : '1 solid neutrals.500'}
  />
);
