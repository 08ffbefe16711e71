import {PrimaryButton} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Layout} from '@/modules/core/design/Layout';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';
import {Offline} from '@/modules/core/design/states/Offline';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {AttributeNameInput} from '@/modules/Inventory/components/AttributeForm/AttributeNameInput';
import {AttributeOptions} from '@/modules/Inventory/components/AttributeForm/AttributeOptions';
import {attributeToFormValues, useAttributeForm} from '@/modules/Inventory/components/AttributeForm/useAttributeForm';
import {VariantEditWarning} from '@/modules/Inventory/components/AttributeForm/VariantEditWarning';
import {useSaveAttribute} from '@/modules/Inventory/hooks/useSaveAttribute';
import {VariantAlreadyExistsError} from '@/modules/Inventory/repositories/saveProducts';
import type {StoreAttribute} from '@/modules/Inventory/types';
import {useStoredAttribute} from './useStoredAttribute';

/** Changes what a product comes in. New names show on all products that use them. */
export function EditAttributePage({navigation, route}: ScreenProps<'EditAttributePage'>) {
  const {isConnected} = useInternetConnection();
  const attribute = useStoredAttribute(route.params.id);
  if (!attribute) return isConnected ? <LoadingSpinner /> : <Offline />;
  return <EditAttributeForm attribute={attribute} onSaved={navigation.goBack} />;
}

function EditAttributeForm({attribute, onSaved}: {attribute: StoreAttribute; onSaved: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const [before] = useState(() => attributeToFormValues(attribute));
  const [isWarned, setIsWarned] = useState(true);
  const form = useAttributeForm({attribute});
  const {isValid, isDirty, errors} = form.formState;
  const isNameTaken = (error: unknown) => error instanceof VariantAlreadyExistsError;

  const {saveAttribute, isSaving, hasFailed} = useSaveAttribute({
    attributeId: attribute.id,
    successToast: t('editVariantSuccess'),
    failureToast: (error) => (isNameTaken(error) ? undefined : t('error')),
    onSuccess: onSaved,
    onFailure(error) {
      if (!isNameTaken(error)) return;
      form.setError('name', {message: t('variantForm.duplicateVariantName')}, {shouldFocus: true});
    },
  });
  useLeaveGuard({hasUnsavedChanges: isDirty, isSaving});

  return (
    <Layout
      footer={
        <PrimaryButton
          text={t('variantForm.save')}
          disabled={!isValid || !(isDirty || hasFailed) || Boolean(errors.name)}
          state={isSaving ? 'LOADING' : 'DEFAULT'}
          testID="save-variant-button"
          onPress={form.handleSubmit(async (after) => void (await saveAttribute({before, after})))}
        />
      }
    >
      <AttributeNameInput control={form.control} />
      {isWarned && <VariantEditWarning textSize="xs" onClose={() => setIsWarned(false)} />}
      <AttributeOptions isEdit control={form.control} />
    </Layout>
  );
}
