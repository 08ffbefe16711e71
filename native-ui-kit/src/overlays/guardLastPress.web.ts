import type {ViewProps} from 'react-native';
import {DOUBLE_PRESS_MS, SPOT_RADIUS} from './secondPress';

// React would draw it together with the rest of a new page, which gives way to the very press that has to be stopped.
const cover = document.createElement('div');
cover.style.cssText = `position: fixed; left: -100%; z-index: 10000; margin: -${SPOT_RADIUS}px; padding: ${SPOT_RADIUS}px;`;
// Who goes on pressing has still not looked.
cover.onpointerdown = () => guardLastPress();
// The focus stays where it is, and with it what the keyboard types into.
cover.onmousedown = (event) => event.preventDefault();
// A finger may scroll what lies below (in Firefox it must wait); what it presses is decided when it leaves.
cover.ontouchstart = () => (cover.style.pointerEvents = 'none');
cover.ontouchend = cover.ontouchcancel = () => (cover.style.pointerEvents = 'auto');
// A wheel presses nothing.
cover.onwheel = () => cover.remove();

let timer: ReturnType<typeof setTimeout>;
let pressedAt = 0;
let guardEnd = 0;

/** Lays a cover over the last press, above all modals. */
export function guardLastPress(since = performance.now()) {
  guardEnd = Math.max(guardEnd, since + DOUBLE_PRESS_MS);
  // Moved under a press, it would lose the rest of it.
  if (!cover.isConnected) document.body.append(cover);
  clearTimeout(timer);
  timer = setTimeout(() => {
    // After a busy moment Safari runs what was due before it hands on a press that has waited.
    timer = setTimeout(() => cover.remove(), 50);
  }, guardEnd - performance.now());
}

export const guardSecondHalf = () => guardLastPress(pressedAt);

/** Who closes a sheet by a press beside it sees what lies there, and may press that next. */
export function forgetLastPress() {
  cover.style.left = '-100%';
}

export const pressGuard: ViewProps = {
  onPointerDown({nativeEvent: {clientX, clientY}, timeStamp}) {
    cover.remove();
    pressedAt = timeStamp;
    guardEnd = 0;
    cover.style.left = `${clientX}px`;
    cover.style.top = `${clientY}px`;
  },
};
