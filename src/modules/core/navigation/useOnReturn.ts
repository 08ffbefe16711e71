import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

/** Runs whenever the screen is in front again, but not when it opens. */
export function useOnReturn(run: () => void) {
  const isInFront = useIsFocused();
  const wasAway = useRef(false);

  const handleReturn = useEffectEvent(run);
  useEffect(() => {
    if (isInFront && wasAway.current) handleReturn();
    wasAway.current = !isInFront;
  }, [isInFront]);
}
