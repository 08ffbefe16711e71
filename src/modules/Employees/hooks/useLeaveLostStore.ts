import {useEffect, useEffectEvent, useRef} from 'react';
import {isShutOut} from '@/modules/core/http/readStatus';
import {useSelectStore} from '@/modules/Stores/hooks/useSelectStore';

/** Leaves the present store once it refuses to tell the user's rights in it. */
export function useLeaveLostStore({storeId, error}: {storeId?: string; error: unknown}) {
  const {leaveLostStore} = useSelectStore();
  const leftStoreId = useRef<string>(undefined);
  const isLost = isShutOut(error);

  const leave = useEffectEvent(() => {
    // Should the list of stores still name it, the user would be sent in circles.
    if (leftStoreId.current === storeId) return;
    leftStoreId.current = storeId;
    leaveLostStore();
  });
  useEffect(() => {
    if (isLost) leave();
  }, [isLost, storeId]);
}
