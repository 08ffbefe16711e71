import {useEffect, useEffectEvent, useRef} from 'react';
import {readStatus} from '@/modules/core/http/readStatus';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';
import {FIRST_STORE, useSelectStore} from '@/modules/Stores/hooks/useSelectStore';

/** Somebody has dismissed the user, or deleted the store. */
const isShutOut = (error: unknown) => [403, 404].includes(readStatus(error) ?? 0);

/** Opens another store, or the way to a first one, once the present store refuses to tell the user's rights in it. */
export function useLeaveLostStore({storeId, error}: {storeId?: string; error: unknown}) {
  const {showPermissionDeniedToast} = usePermissionsToast();
  const {setDefaultStore} = useSelectStore();
  const leftStoreId = useRef<string>(undefined);
  const isLost = isShutOut(error);

  const leave = useEffectEvent(() => {
    // Should the list of stores still name it, the user would be sent in circles.
    if (leftStoreId.current === storeId) return;
    leftStoreId.current = storeId;
    showPermissionDeniedToast();
    void setDefaultStore({storeId: FIRST_STORE});
  });
  useEffect(() => {
    if (isLost) leave();
  }, [isLost, storeId]);
}
