import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {useWrite} from '@/modules/core/query/useWrite';
import type {Store} from '@/modules/core/stores/Store';
import {useUpdateStore} from '@/modules/core/stores/useUpdateStore';
import {formDataToStore, type StoreFormValues} from '@/modules/Stores/components/StoreForm/storeSchema';
import {useStorePicture} from '@/modules/Stores/hooks/useStorePicture';

/** Saves the form of a store and leads back. It stays open with a picture that couldn't be saved. */
export function useHandleStoreSubmit({id, imageUrl: storedUrl}: Store) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores'});
  const navigation = useNavigation();
  const {updateStore} = useUpdateStore();
  const uploadPicture = useStorePicture(storedUrl);

  const {write, isWriting} = useWrite({
    async run(values: StoreFormValues, steps) {
      const {imageUrl, isPictureMissing} = await uploadPicture(values, steps);
      const changes = {...formDataToStore(values), id, ...(imageUrl && {imageUrl})};
      await steps.for(changes).run(updateStore, changes);
      return {isPictureMissing};
    },
    refreshes: 'nothing',
    successToast: ({isPictureMissing}) => ({
      title: t('editStore.successTitle'),
      description: isPictureMissing ? t('pictureMissing') : '',
    }),
    failureToast: t('editStore.errorTitle'),
    onSuccess({isPictureMissing}) {
      if (!isPictureMissing) navigation.goBack();
    },
  });

  return {submitStore: write, isSaving: isWriting};
}
