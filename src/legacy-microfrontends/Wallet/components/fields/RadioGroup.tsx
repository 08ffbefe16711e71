/*
 * Hands the chosen value and the change handler to the radio buttons inside through context and
 * draws the box around them, while the choice itself stays with the caller.
 */
import {createContext, type ReactNode} from 'react';
import {Box, type BoxProps} from '../foundations/Box';

interface RadioGroupValue {
  value?: unknown;
  onChange?: (value: never) => void;
}

/**
 * Null stands for having no group, which a button must tell apart from a group whose value is
 * undefined.
 */
export const RadioGroupContext = createContext<RadioGroupValue | null>(null);

export interface RadioGroupProps extends RadioGroupValue, BoxProps {
  children?: ReactNode;
}

export function RadioGroup({value, onChange, ...boxProps}: RadioGroupProps) {
  return (
    <RadioGroupContext value={{value, onChange}}>
      <StyledRadioGroup {...boxProps} />
    </RadioGroupContext>
  );
}

const StyledRadioGroup = (props: BoxProps) => <Box role="radiogroup" {...props} />;
