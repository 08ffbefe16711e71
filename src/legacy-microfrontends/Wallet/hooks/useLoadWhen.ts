import {useEffect, useEffectEvent} from 'react';

/** Loads each time it becomes due, as when a screen comes to the front. */
export function useLoadWhen(isDue: boolean, query: () => unknown) {
  const load = useEffectEvent(() => void query());
  useEffect(() => {
    if (isDue) load();
  }, [isDue]);
}
