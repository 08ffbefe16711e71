import {useRef} from 'react';
import {useFormContext, useFormState, type FieldValues} from 'react-hook-form';
import type {GestureResponderEvent} from 'react-native';
import {Button, type ButtonProps} from '../buttons/Button';
import {call} from '../foundations/serverValues';
import {inForm} from './Form';

interface SubmitButtonProps extends ButtonProps {
  /** Sends the values. The form is emptied afterwards unless this rejects or gives false. */
  onSubmit?: (values: FieldValues) => unknown;
}

export const SubmitButton = inForm(function SubmitButton({
  onSubmit,
  onPress,
  disabled,
  ...buttonProps
}: SubmitButtonProps) {
  const {handleSubmit, reset} = useFormContext();
  const {isValid, isSubmitting} = useFormState();
  // The form's state only knows of a press once the button has been drawn again.
  const isRunning = useRef(false);

  const submit = handleSubmit(async (values) => {
    const hasSucceeded = (await call(onSubmit, values)) !== false;
    if (hasSucceeded) reset();
  });
  const press = async (event: GestureResponderEvent) => {
    if (isRunning.current) return;
    call(onPress, event);
    isRunning.current = true;
    await submit().finally(() => {
      isRunning.current = false;
    });
  };

  return <Button loading={isSubmitting} disabled={disabled ?? !isValid} onPress={press} {...buttonProps} />;
});
