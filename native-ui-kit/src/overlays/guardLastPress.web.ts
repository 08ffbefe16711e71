import type {ViewProps} from 'react-native';
import {DOUBLE_PRESS_MS, SPOT_RADIUS} from './secondPress';

// React would draw it together with the rest of a new page, which gives way to the very press that has to be stopped.
const cover = document.createElement('div');
cover.style.cssText = `position: fixed; left: -100%; z-index: 10000; margin: -${SPOT_RADIUS}px; padding: ${SPOT_RADIUS}px;`;
// The focus stays where it is, and with it what the keyboard types into.
cover.onmousedown = (event) => event.preventDefault();
// A finger may scroll what lies below (in Firefox it must wait); what it presses is decided when it leaves.
cover.ontouchstart = () => (cover.style.pointerEvents = 'none');
cover.ontouchend = cover.ontouchcancel = () => (cover.style.pointerEvents = 'auto');
// A wheel presses nothing.
cover.onwheel = () => cover.remove();

const NOWHERE = {clientX: Infinity, clientY: Infinity, timeStamp: 0};

let lastPress = NOWHERE;
let guardEnd = 0;
let timer: ReturnType<typeof setTimeout>;

/** Lays a cover over the last press, above all modals. */
export function guardLastPress(since = performance.now()) {
  guardEnd = Math.max(guardEnd, since + DOUBLE_PRESS_MS);
  const rest = guardEnd - performance.now();
  if (rest <= 0) return;
  // Moved under a press, it would lose the rest of it.
  if (!cover.isConnected) document.body.append(cover);
  clearTimeout(timer);
  timer = setTimeout(() => cover.remove(), rest);
}

export const guardSecondHalf = () => guardLastPress(lastPress.timeStamp);

/** Who closes a sheet by a press beside it sees what lies there, and may press that next. */
export function forgetLastPress() {
  lastPress = NOWHERE;
  cover.style.left = '-100%';
}

/** A busy page hears of a press long after it was made, when the cover has gone. */
function hear(event: MouseEvent) {
  const {type, clientX, clientY, timeStamp} = event;
  const isNear = Math.hypot(clientX - lastPress.clientX, clientY - lastPress.clientY) < SPOT_RADIUS;

  if (isNear && timeStamp < guardEnd) {
    // Who goes on pressing has still not looked.
    guardLastPress();
    event.stopPropagation();
    event.preventDefault();
  } else if (type === 'pointerdown') {
    cover.remove();
    lastPress = {clientX, clientY, timeStamp};
    guardEnd = 0;
    cover.style.left = `${clientX}px`;
    cover.style.top = `${clientY}px`;
  } else {
    // It may also hear of a second touch before the click of the first.
    lastPress.timeStamp = Math.min(lastPress.timeStamp, timeStamp);
  }
}
document.addEventListener('pointerdown', hear, true);
document.addEventListener('click', hear, true);

/** The document hears of each press before any view does. */
export const pressGuard: ViewProps = {};
