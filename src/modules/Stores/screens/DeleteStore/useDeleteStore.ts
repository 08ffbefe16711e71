import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiStoresRepository} from '@/modules/core/stores/apiStoresRepository';
import {getIndexStoreWithMoreTransactions} from '@/modules/core/stores/getIndexStoreWithMoreTransactions';
import {deleteStore} from '@/modules/core/stores/useCases';
import {useWrite} from '@/modules/core/writes/useWrite';
import {FIRST_STORE, useSelectStore} from '@/modules/Stores/hooks/useSelectStore';
import {useStores} from '@/modules/Stores/hooks/useStores';

/** Deletes a store and goes on in the busiest of the others. */
export function useDeleteStore({onFailure}: {onFailure: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores.deleteStore'});
  const {user} = useSession();
  const stores = useStores();
  const {chooseNextStore, leaveStore} = useSelectStore();

  const {write, isWriting} = useWrite({
    async run(storeId: string, {remove}) {
      const others = stores.filter(({id}) => id !== storeId);
      // Looked up meanwhile, or the user would wait in a store that is gone.
      const [nextId] = await Promise.all([
        getIndexStoreWithMoreTransactions(others, user.id),
        remove('store', (key) => deleteStore(apiStoresRepository)(storeId, key)),
      ]);
      await chooseNextStore(nextId ?? FIRST_STORE);
    },
    refreshes: 'changeStores',
    successToast: t('successTitle'),
    failureToast: t('errorTitle'),
    onSuccess: leaveStore,
    onFailure,
  });

  return {deleteStore: write, isLoading: isWriting};
}
