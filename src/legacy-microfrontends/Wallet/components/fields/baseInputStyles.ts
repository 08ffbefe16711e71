/*
 * Chooses the border and background of a field's box from its state, for Select and TextInput
 * alike. Several flags can be set at once, so they are ranked and the first that holds picks the
 * entry of the table.
 */
import type {ColorPath} from '../foundations/tokens';

interface InputLook {
  borderColor: ColorPath;
  background: ColorPath;
}

const baseInputStyles = {
  empty: {borderColor: 'neutrals.500', background: 'neutrals.white'},
  active: {borderColor: 'neutrals.900', background: 'neutrals.white'},
  filled: {borderColor: 'neutrals.500', background: 'neutrals.white'},
  disabled: {borderColor: 'neutrals.500', background: 'neutrals.200'},
  error: {borderColor: 'semantic.danger.500', background: 'neutrals.white'},
} satisfies Record<string, InputLook>;

interface InputState {
  isDisabled: boolean;
  isActive: boolean;
  hasError: boolean;
  isEmpty: boolean;
}

/** The tokens that draw the box of a field. */
export function getInputLook({isDisabled, isActive, hasError, isEmpty}: InputState) {
  // Focus goes before an error: a wrong field shows the active border while it is being edited and
  // the error border again after blur. Disabled goes before both.
  const findState = () => {
    if (isDisabled) return 'disabled';
    if (isActive) return 'active';
    if (hasError) return 'error';
    return isEmpty ? 'empty' : 'filled';
  };
  const {borderColor, background}: InputLook = baseInputStyles[findState()];
  return {border: `2 solid ${borderColor}`, background} as const;
}
