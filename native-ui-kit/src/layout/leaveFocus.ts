import type {GestureResponderEvent, ViewProps} from 'react-native';

/** Lets a press in a browser leave the focus where it is, and with it what the keyboard types into. */
export const leaveFocus = {onMouseDown: (event: GestureResponderEvent) => event.preventDefault()} as ViewProps;
