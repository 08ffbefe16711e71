import {createContext, useContext, useEffect, useEffectEvent, useRef, useState, type RefObject} from 'react';
import {Dimensions, Keyboard, Platform, type KeyboardEvent, type KeyboardMetrics, type View} from 'react-native';
import {measureOnScreen, type Measurable} from '../layout/measureOnScreen';

/** The upper and the lower edge of a view, from the top of the window. */
export function measureEdges(view: Measurable | null | undefined) {
  return new Promise<{top: number; bottom: number} | undefined>((resolve) => {
    if (view) measureOnScreen(view, ({y, height}) => resolve({top: y, bottom: y + height}));
    else resolve(undefined);
  });
}

/** True within a view that moves above the keyboard with all it holds. */
export const AboveKeyboardContext = createContext(false);

/** The time that a page takes to move in. Until then it is measured in the wrong place. */
const MOVE_MS = 500;

/** How much of a view lies under the keyboard. In browsers the whole page ends above it. */
export function useCoveredHeight(viewRef: RefObject<View | null>, isEnabled = true) {
  const isFollowing = !useContext(AboveKeyboardContext) && isEnabled && Platform.OS !== 'web';
  const keyboardRef = useRef<KeyboardMetrics>(null);
  const [coveredHeight, setCoveredHeight] = useState(0);

  const measureAgain = async () => {
    const view = keyboardRef.current && (await measureEdges(viewRef.current));
    const keyboard = keyboardRef.current;
    if (!view || !keyboard?.height) return setCoveredHeight(0);
    // A sheet that is still sliding up is measured too far down. The keyboard's own height isn't the limit:
    // on Android it leaves out the navigation bar.
    const greatest = Dimensions.get('screen').height - keyboard.screenY;
    setCoveredHeight(Math.min(Math.max(0, view.bottom - keyboard.screenY), greatest));
  };
  const measureNow = useEffectEvent(measureAgain);

  useEffect(() => {
    if (!isFollowing) return;
    let timer: ReturnType<typeof setTimeout>;
    const follow = (keyboard: KeyboardMetrics | null) => {
      keyboardRef.current = keyboard;
      void measureNow();
      clearTimeout(timer);
      if (keyboard) timer = setTimeout(measureNow, MOVE_MS);
    };
    const followEvent = (event: KeyboardEvent, isShown: boolean) => {
      Keyboard.scheduleLayoutAnimation(event);
      // Where a hidden keyboard is said to stand isn't the foot of the window.
      follow(isShown ? event.endCoordinates : null);
    };

    // It may be up already, for the field of the page before.
    follow(Keyboard.metrics() ?? null);
    // Android tells only afterwards.
    const tense = Platform.OS === 'ios' ? 'Will' : 'Did';
    const listeners = [
      Keyboard.addListener(`keyboard${tense}Show`, (event) => followEvent(event, true)),
      Keyboard.addListener(`keyboard${tense}Hide`, (event) => followEvent(event, false)),
    ];
    return () => {
      clearTimeout(timer);
      listeners.forEach((listener) => listener.remove());
    };
  }, [isFollowing]);

  return {coveredHeight, measureAgain};
}
