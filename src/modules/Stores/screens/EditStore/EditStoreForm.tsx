import {useNavigation} from '@react-navigation/native';
import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {ROLE} from '@/modules/core/tables/roles';
import {StoreForm} from '@/modules/Stores/components/StoreForm/StoreForm';
import {useStoreForm, type EditedStore} from '@/modules/Stores/components/StoreForm/useStoreForm';
import {useHandleStoreSubmit} from './useHandleStoreSubmit';

export function EditStoreForm({store}: {store: EditedStore}) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores.editStore'});
  const navigation = useNavigation<AppNavigation>();
  const {isConnected} = useInternetConnection();
  const {form, seen} = useStoreForm(store);
  const {control, formState, handleSubmit} = form;
  const {submitStore, isSaving, hasFailed} = useHandleStoreSubmit(store);
  const {isValid, isDirty} = formState;

  return (
    <StoreForm
      control={control}
      hasUnsavedChanges={isDirty}
      isSaving={isSaving}
      actions={
        <>
          <PrimaryButton
            text={t('saveButton')}
            state={isSaving ? 'LOADING' : 'DEFAULT'}
            disabled={!isValid || !(isDirty || hasFailed) || !isConnected}
            testID="update-store-button"
            onPress={handleSubmit((values) => submitStore({values, seen}))}
          />
          {store.userType === ROLE.OWNER && (
            <PrimaryButton
              colorScheme="DANGER"
              type="LINK"
              withLinkIcon={false}
              icon="TrashCanIcon"
              text={t('deleteButton')}
              disabled={isSaving}
              testID="delete-store-button"
              onPress={() => navigation.navigate('DeleteStore', {store})}
            />
          )}
        </>
      }
    />
  );
}
