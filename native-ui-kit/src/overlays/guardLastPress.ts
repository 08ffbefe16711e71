import type {ViewProps} from 'react-native';
import {DOUBLE_PRESS_MS, SPOT_RADIUS} from './secondPress';

const NOWHERE = {pageX: Infinity, pageY: Infinity, timestamp: 0};

let lastPress = NOWHERE;
let guardEnd = 0;

/** Whatever opens over a page calls it, so that the second half of a double press does nothing. */
export function guardLastPress(since = performance.now()) {
  guardEnd = Math.max(guardEnd, since + DOUBLE_PRESS_MS);
}

/** The same for what closes. The page below is known, and its main button may be meant right after the keypad's "=". */
export const guardSecondHalf = () => guardLastPress(lastPress.timestamp);

/** Who closes a sheet by a press beside it sees what lies there, and may press that next. */
export function forgetLastPress() {
  lastPress = NOWHERE;
}

/** For the view around all pages, which hears of each touch first, also in modals. */
export const pressGuard: ViewProps = {
  onStartShouldSetResponderCapture(event) {
    // A busy phone tells of a touch long after it was made, but by the same clock.
    const {pageX, pageY, timestamp} = event.nativeEvent;
    const isNear = Math.hypot(pageX - lastPress.pageX, pageY - lastPress.pageY) < SPOT_RADIUS;

    if (isNear && timestamp < guardEnd) {
      // Who goes on pressing has still not looked.
      guardLastPress();
      // Taken by this view, the touch could no longer scroll on an iPhone.
      event.stopPropagation();
    } else {
      lastPress = {pageX, pageY, timestamp};
      guardEnd = 0;
    }
    return false;
  },
};
