import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {StoreForm} from '@/modules/Stores/components/StoreForm/StoreForm';
import {useStoreForm} from '@/modules/Stores/components/StoreForm/useStoreForm';
import {useCreateStore} from './useCreateStore';

/** Adds a store to those the user has, and opens it. */
export function CreateStore() {
  const {t} = useTranslation('translation', {keyPrefix: 'stores.createStoreScreen'});
  const {isConnected} = useInternetConnection();
  const {control, formState, handleSubmit} = useStoreForm().form;
  const {createStore, isLoading} = useCreateStore();

  return (
    <StoreForm
      control={control}
      hasUnsavedChanges={formState.isDirty}
      isSaving={isLoading}
      actions={
        <PrimaryButton
          text={t('saveButton')}
          state={isLoading ? 'LOADING' : 'DEFAULT'}
          disabled={!formState.isValid || !isConnected}
          testID="create-store-button"
          onPress={handleSubmit((values) => createStore(values))}
        />
      }
    />
  );
}
