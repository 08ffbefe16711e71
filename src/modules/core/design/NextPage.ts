import {useEffect, useEffectEvent} from 'react';

/**
 * Loads the next page of a list once it is drawn, which is beside the last row. In browsers the list itself misses its
 * end after a quick fling.
 */
export function NextPage({load}: {load: () => unknown}) {
  const loadOnce = useEffectEvent(load);
  useEffect(() => void loadOnce(), []);
  return null;
}
