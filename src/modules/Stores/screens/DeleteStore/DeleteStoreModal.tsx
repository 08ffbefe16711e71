import {useTranslation} from 'react-i18next';
import {ConfirmDeletion} from '@/modules/core/design/sheets/ConfirmDeletion';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useDeleteStore} from './useDeleteStore';

/** Asks before a store is deleted, and then goes on in another. */
export function DeleteStoreModal({navigation, route}: ScreenProps<'DeleteStore'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores.deleteStore'});
  const {deleteStore, isLoading} = useDeleteStore({onFailure: navigation.goBack});

  return (
    <ConfirmDeletion
      title={t('title')}
      subtitle={t('subtitle')}
      confirmLabel={t('confirmButton')}
      cancelLabel={t('cancelButton')}
      isDeleting={isLoading}
      onConfirm={() => deleteStore(route.params.store.id)}
      onCancel={navigation.goBack}
    />
  );
}
