/*
 * Shows the text of the chosen option in a pressable field and opens a drawer with the options.
 * The choice belongs to the caller, and whether the list is open is kept here. SelectContext
 * carries the value, onChange and closeModal to the items, so a press on an item can report the
 * change and then close the drawer. Dismissing the drawer closes it the same way, without a
 * change.
 */
import {Children, isValidElement, useState, type ReactNode} from 'react';
import {ScrollView, type GestureResponderEvent} from 'react-native';
import {Box} from '../foundations/Box';
import {call, keepDrawable} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {Touchable, type TouchableProps} from '../foundations/Touchable';
import {Chevron} from '../icons/Interface';
import {Drawer} from '../overlays/Drawer';
import {DrawerHeader} from '../overlays/DrawerParts';
import {getInputLook} from './baseInputStyles';
import {LabelledField, type FieldTexts} from './LabelledField';
import {SelectContext} from './SelectContext';
import type {SelectItemProps} from './SelectItem';

/**
 * The focus and blur of the touchable are left out because both names are declared anew below, for
 * the opening and closing of the list.
 */
export interface SelectProps extends FieldTexts, Omit<TouchableProps, 'onFocus' | 'onBlur'> {
  value?: unknown;
  onChange?: (value: never) => void;
  onFocus?: (event: GestureResponderEvent) => void;
  /** Called with an empty event when the list closes. */
  onBlur?: (event: object) => void;
  placeholder?: string;
  /** The options, each a `SelectItem`. */
  children?: ReactNode;
}

export function Select({
  label,
  value,
  error,
  helper,
  onFocus,
  onBlur,
  onPress,
  required,
  onChange,
  children,
  disabled = false,
  placeholder,
  labelProps,
  helperProps,
  errorProps,
  containerProps,
  ...touchableProps
}: SelectProps) {
  const [isOpen, setIsOpen] = useState(false);
  const options = keepDrawable(children);
  // Undefined when no option matches. The field then shows the placeholder and the empty look even
  // though a value is set, as with value '1' and options 1 and 2.
  const chosenText = findText(options, value);
  const isEmpty = !chosenText;
  const shownText = chosenText ?? placeholder;

  // The caller's onPress runs first and onFocus last. This handler and disabled are set after the
  // spread props on the touchable, so those props can't replace them.
  const open = (event: GestureResponderEvent) => {
    call(onPress, event);
    setIsOpen(true);
    call(onFocus, event);
  };
  // Used both by a pressed item and by the dismissal of the drawer, so the blur is reported either
  // way. FormSelectField relies on that to mark its field as touched.
  const closeModal = () => {
    setIsOpen(false);
    call(onBlur, {});
  };

  return (
    <LabelledField
      {...{label, helper, error, required, labelProps, helperProps, errorProps, containerProps}}
      isDisabled={disabled}
    >
      <Touchable
        aria-label={[label, shownText].filter((text) => typeof text === 'string').join(', ')}
        aria-expanded={isOpen}
        row
        align="center"
        radius="m"
        height="xxxl"
        padding="0 m"
        paddingNormalization
        {...getInputLook({isDisabled: disabled, isActive: isOpen, hasError: Boolean(error), isEmpty})}
        {...touchableProps}
        disabled={disabled}
        onPress={open}
      >
        <Text.M expand lines={1} color={isEmpty || disabled ? 'neutrals.700' : 'neutrals.900'}>
          {shownText}
        </Text.M>
        <Box padding={{left: 'm'}}>
          <Chevron />
        </Box>
      </Touchable>
      <Drawer isVisible={isOpen} onDismiss={closeModal} contentProps={{style: {maxHeight: 500}}}>
        <DrawerHeader.Text title={label} />
        <ScrollView>
          <SelectContext value={{value, onChange, closeModal}}>{options}</SelectContext>
        </ScrollView>
      </Drawer>
    </LabelledField>
  );
}

/** The text of the chosen option; where several share the value, the last one counts. */
function findText(options: ReactNode, value: unknown) {
  // Overwritten at each match instead of stopping at the first: with option values 1, 2, 2 and the
  // value 2, the text of the third one remains. Children that aren't elements, such as null, have
  // no props to read and are passed over.
  let text: ReactNode;
  Children.forEach(options, (option) => {
    if (isValidElement<SelectItemProps>(option) && option.props.value === value) text = option.props.children;
  });
  return text;
}
