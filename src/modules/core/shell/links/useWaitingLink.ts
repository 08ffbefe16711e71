import {useEffect} from 'react';
import {isNavigationReadyRef} from '@/modules/core/navigation/navigationRef';
import {openLink} from './openLink';
import {waitingLink} from './waitingLink';

/** Opens what a link asked for before the user signed in. */
export function useWaitingLink() {
  useEffect(() => {
    const link = waitingLink.take();
    // Where no other stack came first, the container has followed it already.
    if (!link || !isNavigationReadyRef.current) return;
    // The tabs come first, also in the browser's history.
    const timer = setTimeout(openLink, 0, link);
    return () => clearTimeout(timer);
  }, []);
}
