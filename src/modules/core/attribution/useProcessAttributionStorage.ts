import {useEffect} from 'react';
import {DeviceEventEmitter} from 'react-native';
import {processAttribution} from './processAttribution';
import {ATTRIBUTION_EVENTS} from './types';

/** Reports the campaign link of the signed-in user, and any that is opened later. */
export function useProcessAttributionStorage({userId}: {userId?: string}) {
  useEffect(() => {
    if (!userId) return;

    processAttribution.execute(userId);
    const subscription = DeviceEventEmitter.addListener(ATTRIBUTION_EVENTS.DATA_SAVED, () => {
      processAttribution.execute(userId);
    });
    return () => subscription.remove();
  }, [userId]);
}
