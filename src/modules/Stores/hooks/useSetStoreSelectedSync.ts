import {useAuthentication} from '@/modules/Auth/hooks/useAuthentication';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {storeSelected} from '@/modules/Stores/repositories/storeSelected';

export function useSetStoreSelectedSync() {
  const {userFirebase} = useAuthentication();
  const {store, user} = useStartingSession();

  const setStoreSelectedSync = async () => {
    if (!store || !user || !userFirebase) return;
    await storeSelected.set({storeId: store.id, userId: user.id, uid: userFirebase.uid}).catch(() => {});
  };

  return {setStoreSelectedSync};
}
