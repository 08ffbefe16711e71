import {useMutation} from '@tanstack/react-query';
import {resPx} from 'native-ui-kit';
import {useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiStoresRepository, type NewStore} from '@/modules/core/stores/apiStoresRepository';
import {createStore, getStores} from '@/modules/core/stores/useCases';
import {ROLE} from '@/modules/core/tables/roles';
import {hideToast, showToast} from '@/modules/core/toast/toastHost';

export function useCreateInitialStore() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.genericError'});
  const {user} = useSession();
  /** The toast about the last try, if that failed. */
  const failure = useRef<string>(undefined);

  const findOwnStore = async () => {
    const stores = await getStores(apiStoresRepository)({userId: user.id});
    return stores.find(({userType}) => userType === ROLE.OWNER);
  };

  const {mutateAsync} = useMutation({
    mutationKey: ['create-initial-store'],
    mutationFn: async (store: NewStore) => {
      // An earlier try may have created the store and only its answer was lost.
      const createdStore = failure.current ? await findOwnStore() : undefined;
      return createdStore ?? createStore(apiStoresRepository)(store);
    },
    onMutate: () => {
      if (failure.current) hideToast(failure.current);
    },
    onError: () => {
      failure.current = showToast(t('title'), {
        type: 'danger',
        onPress: hideToast,
        // It stands above the button that tries again.
        data: {description: t('subtitle'), containerStyle: {marginBottom: resPx(96)}},
      });
    },
  });

  return {createStore: mutateAsync};
}
