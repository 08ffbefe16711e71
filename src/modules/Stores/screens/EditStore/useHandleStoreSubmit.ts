import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import type {Store} from '@/modules/core/stores/Store';
import {useUpdateStore} from '@/modules/core/stores/useUpdateStore';
import {useWrite} from '@/modules/core/writes/useWrite';
import {
  formDataToStore,
  type StoreFormInput,
  type StoreFormValues,
} from '@/modules/Stores/components/StoreForm/storeSchema';
import {useStorePicture} from '@/modules/Stores/hooks/useStorePicture';

interface StoreSubmit {
  values: StoreFormValues;
  /** What the form showed before it was changed. */
  seen: StoreFormInput;
}

/** Saves what was changed of a store and leads back. The form stays open with a picture that couldn't be saved. */
export function useHandleStoreSubmit(store: Store) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores'});
  const navigation = useNavigation();
  const {updateStore} = useUpdateStore();
  const uploadPicture = useStorePicture(store.imageUrl);

  const {write, isWriting, hasFailed} = useWrite({
    async run({values, seen}: StoreSubmit, steps) {
      const {imageUrl, isPictureMissing} = await uploadPicture(values, steps);
      await steps.run(updateStore, {
        ...formDataToStore(values),
        ...(imageUrl && {imageUrl}),
        id: store.id,
        // A phone that was only suggested isn't stored.
        seen: {...store, ...formDataToStore(seen), phone: store.phone && seen.phone},
      });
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

  return {submitStore: write, isSaving: isWriting, hasFailed};
}
