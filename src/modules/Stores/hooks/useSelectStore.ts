import {t} from 'i18next';
import {forgetStore} from '@/modules/core/session/onStoreLeave';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import type {Store} from '@/modules/core/stores/Store';
import {ROLE} from '@/modules/core/tables/roles';
import {useToast} from '@/modules/core/toast/useToast';
import {useSetStoreSelectedSync} from '@/modules/Stores/hooks/useSetStoreSelectedSync';
import {keyValueStorage} from '@/platform/keyValueStorage';

/** In place of an id: the first store of the user's list. */
export const FIRST_STORE = '0';

export function useSelectStore() {
  const {store: present, setStore, setStores, setUserType} = useStartingSession();
  const {setStoreSelectedSync} = useSetStoreSelectedSync();
  const {showToast} = useToast();

  /** Names the store that opens once the present one is left. */
  async function chooseNextStore(storeId: string) {
    setStoreSelectedSync();
    // A store that was deleted has to be left even if the choice of the next one can't be kept.
    await keyValueStorage.setItem(STORAGE_KEYS.selectedStore, storeId).catch(() => {});
  }

  /** The session start then loads the stores again and opens the chosen one. */
  function leaveStore() {
    forgetStore();
    setStore(null);
    setStores(null);
  }

  async function setDefaultStore({storeId}: {storeId: string}) {
    await chooseNextStore(storeId);
    leaveStore();
  }

  return {
    chooseNextStore,
    leaveStore,
    setDefaultStore,

    /** For a store that has shut the user out, or was deleted: opens another one, or the way to a first. */
    leaveLostStore() {
      // Nobody can take an owner's rights away.
      const isDeleted = present?.userType === ROLE.OWNER;
      showToast({
        type: 'danger',
        title: t(`commons.permissions.${isDeleted ? 'storeGone' : 'storeLost'}`, {name: present?.name}),
        description: t(`commons.permissions.${isDeleted ? 'storeDeleted' : 'storeLostHint'}`),
      });
      void setDefaultStore({storeId: FIRST_STORE});
    },

    /** Puts a store that is already loaded into the session at once. */
    async setSelectedStore(store: Store) {
      await keyValueStorage.setItem(STORAGE_KEYS.selectedStore, store.id);
      setUserType(store.userType);
      setStore(store);
    },
  };
}
