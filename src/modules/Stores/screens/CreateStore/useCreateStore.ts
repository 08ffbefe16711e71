import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiStoresRepository} from '@/modules/core/stores/apiStoresRepository';
import {createStore, updateStore} from '@/modules/core/stores/useCases';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {useWrite} from '@/modules/core/writes/useWrite';
import {formDataToStore, type StoreFormValues} from '@/modules/Stores/components/StoreForm/storeSchema';
import {useSelectStore} from '@/modules/Stores/hooks/useSelectStore';
import {useStorePicture} from '@/modules/Stores/hooks/useStorePicture';

/** Creates the store of the form and goes on in it. */
export function useCreateStore() {
  const {t} = useTranslation('translation', {keyPrefix: 'stores'});
  const {country_id: countryId} = useSession().user;
  const {showToast} = useToast();
  const {chooseNextStore, leaveStore} = useSelectStore();
  const uploadPicture = useStorePicture();

  const {write, isWriting} = useWrite({
    async run(values: StoreFormValues, steps) {
      const {imageUrl, isPictureMissing} = await uploadPicture(values, steps);
      const store = {...formDataToStore(values), countryId, imageUrl};
      const {id} = await steps.for(store).create('store', (key) => createStore(apiStoresRepository)(store, key), {
        body: store,
        change: ({id: createdId}, key, was) => updateStore(apiStoresRepository)({...store, id: createdId}, key, was),
      });
      await chooseNextStore(id);
      return {isPictureMissing};
    },
    refreshes: 'changeStores',
    failureToast: t('createStoreScreen.errorTitle'),
    onSuccess({isPictureMissing}) {
      if (isPictureMissing) showToast({type: ToastType.warn, title: t('pictureMissing')});
      leaveStore();
    },
  });

  return {createStore: write, isLoading: isWriting};
}
