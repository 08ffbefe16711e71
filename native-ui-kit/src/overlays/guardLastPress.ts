import type {GestureResponderEvent} from 'react-native';
import {DOUBLE_PRESS_MS, SPOT_RADIUS} from './secondPress';

let lastPress = {pageX: 0, pageY: 0, timestamp: 0};
/** When something else came to lie there, if it did. */
let change = {at: 0, isNew: true};

/** Whatever opens or closes over the whole screen calls it, so that the second half of a double press does nothing. */
export function guardLastPress(isNew = true) {
  change = {at: Date.now(), isNew};
}

/** Who closes a sheet by a press beside it sees what lies there, and may press that next. */
export function forgetLastPress() {
  lastPress = {...lastPress, pageX: Infinity};
}

/** For the view around all pages, which hears of each touch first, also in modals. */
export const pressGuard = {
  onStartShouldSetResponderCapture({nativeEvent: {pageX, pageY, timestamp}}: GestureResponderEvent) {
    // A busy phone tells of a touch long after it was made. Touches have a clock of their own.
    const delay = Math.min(Date.now() - change.at, timestamp - lastPress.timestamp);
    const distance = Math.hypot(pageX - lastPress.pageX, pageY - lastPress.pageY);
    const isSecondHalf = change.at > 0 && delay < DOUBLE_PRESS_MS && distance < SPOT_RADIUS;

    if (isSecondHalf && !change.isNew) return true;
    lastPress = {pageX, pageY, timestamp};
    // Who goes on pressing has still not looked at what is new.
    change.at = isSecondHalf ? Date.now() : 0;
    return isSecondHalf;
  },
};
