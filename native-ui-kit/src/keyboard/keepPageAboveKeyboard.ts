/** On phones `AboveKeyboard` does this for each view. */
export function keepPageAboveKeyboard() {}
