import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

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
