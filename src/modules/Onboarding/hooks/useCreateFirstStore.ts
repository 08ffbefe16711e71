import {resPx} from 'native-ui-kit';
import {useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiStoresRepository} from '@/modules/core/stores/apiStoresRepository';
import type {Store} from '@/modules/core/stores/Store';
import {getStores, updateStore} from '@/modules/core/stores/useCases';
import {ROLE} from '@/modules/core/tables/roles';
import {hideToast, showToast} from '@/modules/core/toast/toastHost';
import {useWrite} from '@/modules/core/writes/useWrite';

interface FirstStoreOptions<Typed> {
  mutationKey: string;
  create: (store: Typed, key: string) => Promise<Store>;
  /** What a store that an earlier try has created has to be changed to. */
  toChanges: (store: Typed) => Partial<Store> | Promise<Partial<Store>>;
}

/** Creates the one store that ends the set-up, however often and on how many phones that is asked for. */
export function useCreateFirstStore<Typed>({mutationKey, create: send, toChanges}: FirstStoreOptions<Typed>) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.genericError'});
  const {user} = useSession();
  /** The toast about the last try, if that failed. */
  const failure = useRef<string>(undefined);

  const findStore = async () => {
    const stores = await getStores(apiStoresRepository)({userId: user.id});
    return stores.find(({userType}) => userType === ROLE.OWNER);
  };

  const {write, isWriting} = useWrite({
    mutationKey: [mutationKey],
    run(store: Typed, {create}) {
      if (failure.current) hideToast(failure.current);
      return create('store', async (key) => (await findStore()) ?? send(store, key), {
        change: async ({id}, key) => updateStore(apiStoresRepository)({...(await toChanges(store)), id}, key),
      });
    },
    refreshes: 'nothing',
    onFailure() {
      failure.current = showToast(t('title'), {
        type: 'danger',
        onPress: hideToast,
        // It stands above the button that tries again.
        data: {description: t('subtitle'), containerStyle: {marginBottom: resPx(96)}},
      });
    },
  });

  return {createStore: write, isLoading: isWriting};
}
