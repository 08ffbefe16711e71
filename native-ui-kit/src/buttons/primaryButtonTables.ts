export const BUTTON_COLOR_SCHEME = {PRIMARY: 'PRIMARY', SECONDARY: 'SECONDARY', DANGER: 'DANGER'} as const;
export const BUTTON_STATES = {DEFAULT: 'DEFAULT', DISABLED: 'DISABLED', LOADING: 'LOADING'} as const;
export const BUTTON_SIZES = {MEDIUM: 'MEDIUM', SMALL: 'SMALL'} as const;
export const BUTTON_TYPES = {ELONGATED: 'ELONGATED', ROUNDED: 'ROUNDED', LINK: 'LINK'} as const;

export type ButtonColorScheme = keyof typeof BUTTON_COLOR_SCHEME;
export type ButtonState = keyof typeof BUTTON_STATES;
export type ButtonSize = keyof typeof BUTTON_SIZES;
export type ButtonType = keyof typeof BUTTON_TYPES;
