import {useEffect, useEffectEvent, useRef} from 'react';
import {useGlobalContext} from '../../context/GlobalContext';
import {useWalkthrough} from '../../walkthrough/WalkthroughContext';

/** Shows somebody new around, once what is to be shown stands there. */
export function useStartWalkthrough(isHomeShown: boolean) {
  const {firstTimes} = useGlobalContext().sharedServices;
  const {start} = useWalkthrough();
  const hasStarted = useRef(false);
  const isDue = isHomeShown && !firstTimes.loading && !(firstTimes.data && firstTimes.data.walkthroughWalletHome);

  const startOnce = useEffectEvent(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    start();
  });

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => startOnce(), 10);
    return () => clearTimeout(timer);
  }, [isDue]);
}
