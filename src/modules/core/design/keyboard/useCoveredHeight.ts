import {createContext, useContext, useEffect, useEffectEvent, useRef, useState, type RefObject} from 'react';
import {Keyboard, Platform, type KeyboardEvent, type KeyboardMetrics, type View} from 'react-native';

interface Measurable {
  measureInWindow(callback: (x: number, y: number, width: number, height: number) => void): void;
}

export function measureOnScreen(view: Measurable | null | undefined) {
  return new Promise<{top: number; bottom: number} | undefined>((resolve) => {
    if (view) view.measureInWindow((_x, y, _width, height) => resolve({top: y, bottom: y + height}));
    else resolve(undefined);
  });
}

/** True in a sheet, which moves above the keyboard with all it holds. */
export const AboveKeyboardContext = createContext(false);

const EVENTS = Platform.select({
  ios: {show: 'keyboardWillShow', hide: 'keyboardWillHide'} as const,
  default: {show: 'keyboardDidShow', hide: 'keyboardDidHide'} as const,
});

/** How much of a view lies under the keyboard. */
export function useCoveredHeight(viewRef: RefObject<View | null>, isEnabled: boolean) {
  const isFollowing = !useContext(AboveKeyboardContext) && isEnabled;
  const keyboardRef = useRef<KeyboardMetrics>(null);
  const [coveredHeight, setCoveredHeight] = useState(0);

  const measureAgain = async () => {
    const view = await measureOnScreen(viewRef.current);
    const keyboard = keyboardRef.current;
    const overlap = view && keyboard ? view.bottom - keyboard.screenY : 0;
    // A page that is still sliding in is measured too far down.
    setCoveredHeight(Math.min(Math.max(0, overlap), keyboard?.height ?? 0));
  };

  const follow = useEffectEvent((event: KeyboardEvent, isShown: boolean) => {
    keyboardRef.current = isShown ? event.endCoordinates : null;
    Keyboard.scheduleLayoutAnimation(event);
    measureAgain();
  });

  useEffect(() => {
    if (!isFollowing) return;
    const listeners = [
      Keyboard.addListener(EVENTS.show, (event) => follow(event, true)),
      Keyboard.addListener(EVENTS.hide, (event) => follow(event, false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [isFollowing]);

  return {coveredHeight, measureAgain};
}
