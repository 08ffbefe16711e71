/*
 * Draws one row of the list that Select opens and turns a press on it into a choice. The current
 * value, the change handler and the closing function come from SelectContext, so the row keeps no
 * state of its own.
 */
import {sayChosen} from 'native-ui-kit/typography/spokenState';
import {use} from 'react';
import type {GestureResponderEvent} from 'react-native';
import {styled} from '../../utils/styled';
import {call} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {spacing as walletSpacing} from '../foundations/tokens';
import {Touchable, type TouchableProps} from '../foundations/Touchable';
import {SelectContext} from './SelectContext';

export interface SelectItemProps extends TouchableProps {
  value?: unknown;
}

/** One option of a `Select`. */
export function SelectItem({value, onPress, children, ...touchableProps}: SelectItemProps) {
  const select = use(SelectContext);
  // Options that share the chosen value are all marked, although the field shows the text of the
  // last one.
  const isSelected = select.value === value;

  // The change is reported before closing, so the field's blur comes after it. A press on the
  // chosen option skips the change but still closes the list.
  const press = (event: GestureResponderEvent) => {
    call(onPress, event);
    if (!isSelected) call(select.onChange, value as never);
    select.closeModal?.();
  };

  return (
    <StyledSelectItem {...touchableProps} {...sayChosen(isSelected)} selected={isSelected} onPress={press}>
      <Text.M bold={isSelected}>{children}</Text.M>
    </StyledSelectItem>
  );
}

const StyledSelectItem = styled(Touchable, ({colors, spacing}, {selected}: {selected: boolean}) => ({
  paddingVertical: spacing.hp.sm,
  // Below the title of the list.
  paddingHorizontal: walletSpacing.m,
  backgroundColor: selected ? colors.neutrals.gray_400 : undefined,
}));
