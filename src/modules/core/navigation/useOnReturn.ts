import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {followAbsences} from '@/platform/appState/followAbsences';

/** Runs whenever something is shown again, but not when it opens. */
export function useWhenShownAgain(isShown: boolean, run: () => void) {
  const wasAway = useRef(false);

  const handleReturn = useEffectEvent(run);
  useEffect(() => {
    if (isShown && wasAway.current) handleReturn();
    wasAway.current = !isShown;
  }, [isShown]);
}

/** Runs whenever the screen is in front again. */
export const useOnReturn = (run: () => void) => useWhenShownAgain(useIsFocused(), run);

/** In seconds. Somebody who only looks up a message finds the app as it was. */
const LONG_ABSENCE = 30;

/** Runs once the app is back from a long absence and the screen is in front, be it then or when a form above it closes. */
export function useAfterLongAbsence(run: () => void) {
  const isInFront = useIsFocused();
  const isDue = useRef(false);

  const runIfDue = useEffectEvent(() => {
    if (!isDue.current || !isInFront) return;
    isDue.current = false;
    run();
  });

  useEffect(
    () =>
      followAbsences((secondsAway) => {
        isDue.current ||= secondsAway >= LONG_ABSENCE;
        runIfDue();
      }),
    [],
  );
  useEffect(() => runIfDue(), [isInFront]);
}
