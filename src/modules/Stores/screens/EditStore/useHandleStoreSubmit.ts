import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {useWrite} from '@/modules/core/query/useWrite';
import type {Store} from '@/modules/core/stores/Store';
import {useUpdateStore} from '@/modules/core/stores/useUpdateStore';
import {formDataToStore, type StoreFormValues} from '@/modules/Stores/components/StoreForm/storeSchema';
import {useStorePicture} from '@/modules/Stores/hooks/useStorePicture';

type Field = keyof ReturnType<typeof formDataToStore>;

/** Saves what was changed of a store and leads back. The form stays open with a picture that couldn't be saved. */
export function useHandleStoreSubmit(store: Store) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores'});
  const navigation = useNavigation();
  const {updateStore} = useUpdateStore();
  const uploadPicture = useStorePicture(store.imageUrl);
  /** An earlier try may have stored these, so they are sent again also when they are put back. */
  const sentFields = useRef(new Set<Field>());

  /** Another owner may be changing the rest. */
  const pickChanges = (values: StoreFormValues) => {
    const fields = Object.entries(formDataToStore(values)) as [Field, unknown][];
    for (const [field, value] of fields) {
      if ((value || null) !== (store[field] || null)) sentFields.current.add(field);
    }
    return Object.fromEntries(fields.filter(([field]) => sentFields.current.has(field)));
  };

  const {write, isWriting} = useWrite({
    async run(values: StoreFormValues, steps) {
      const {imageUrl, isPictureMissing} = await uploadPicture(values, steps);
      const changes = {...pickChanges(values), id: store.id, ...(imageUrl && {imageUrl})};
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
