import {useEffect} from 'react';
import {Platform} from 'react-native';
import {isNavigationReadyRef} from '@/modules/core/navigation/navigationRef';
import {openLink} from './openLink';
import {waitingLink} from './waitingLink';

/** Opens what a link asked for before there were tabs to go back to. */
export function useWaitingLink() {
  useEffect(() => {
    const link = waitingLink.take();
    // On a phone the container has followed it already, unless another stack came first.
    if (!link || (Platform.OS !== 'web' && !isNavigationReadyRef.current)) return;
    // The tabs come first, also in the browser's history.
    const timer = setTimeout(openLink, 0, link);
    return () => clearTimeout(timer);
  }, []);
}
