/*
 * Sends a new store to the API and shows a toast when that fails. One ref links the tries:
 * `onFailure` keeps the id of its toast there, and the next `run` hides that toast before sending
 * again.
 */
import {resPx} from 'native-ui-kit';
import {useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {useWrite} from '@/modules/core/query/useWrite';
import {apiStoresRepository, type NewStore} from '@/modules/core/stores/apiStoresRepository';
import {createStore, updateStore} from '@/modules/core/stores/useCases';
import {hideToast, showToast} from '@/modules/core/toast/toastHost';

export function useCreateInitialStore() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.genericError'});
  /** The toast about the last try, if that failed. */
  const failure = useRef<string>(undefined);

  const {write, isWriting} = useWrite({
    mutationKey: ['create-initial-store'],
    run(store: NewStore, {create}) {
      if (failure.current) hideToast(failure.current);
      return create('store', (key) => createStore(apiStoresRepository)(store, key), {
        // The typed values win over those of the store already created, whose other fields stay: a
        // store created as 'A' and retyped as 'B' is sent as 'B'.
        change: (created, key) => updateStore(apiStoresRepository)({...created, ...store}, key),
      });
    },
    refreshes: 'nothing',
    onFailure() {
      // Kept in a ref because the id must outlive renders and needn't cause one.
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
