/*
 * Draws a checkbox with its label and keeps its state in the surrounding form, or in a form of its
 * own where there is none. A press runs the caller's onPress first, then stores the opposite of
 * what is shown and marks the field as touched.
 */
import type {GestureResponderEvent} from 'react-native';
import {CheckSquare} from '../fields/Checkbox';
import {call} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {Touchable, type TouchableProps} from '../foundations/Touchable';
import {inForm} from './Form';
import {useFormField, type FormFieldProps} from './useFormField';

interface FormCheckboxFieldProps extends Pick<FormFieldProps, 'name' | 'rules'>, TouchableProps {
  label?: string;
}

export const FormCheckboxField = inForm(function FormCheckboxField({
  name,
  rules,
  label,
  onPress,
  ...touchableProps
}: FormCheckboxFieldProps) {
  const field = useFormField({name, rules});
  // A field without a value counts as unchecked, so its first press stores true.
  const isChecked = Boolean(field.value);

  const toggle = (event: GestureResponderEvent) => {
    call(onPress, event);
    field.change(!isChecked);
    field.markTouched();
  };

  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      aria-label={label}
      row
      align="center"
      activeOpacity={1}
      {...touchableProps}
      onPress={toggle}
    >
      <CheckSquare isChecked={isChecked} />
      <Text.Sm expand wrap margin={{left: 'm'}} color="neutrals.800">
        {label}
      </Text.Sm>
    </Touchable>
  );
});
