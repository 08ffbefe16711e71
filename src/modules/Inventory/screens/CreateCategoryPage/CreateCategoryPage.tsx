import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Layout} from '@/modules/core/design/Layout';
import {useSession} from '@/modules/core/session/SessionContext';
import {CategoryForm} from '@/modules/Inventory/components/CategoryForm/CategoryForm';
import {useCategoryForm} from '@/modules/Inventory/components/CategoryForm/useCategoryForm';
import {useCreateCategory} from './useCreateCategory';

export function CreateCategoryPage() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createCategory.createForm'});
  const {store} = useSession();
  const {control, isValid, isDirty, handleSubmit, showNameTaken} = useCategoryForm();
  const {createCategory, isLoading} = useCreateCategory({onNameTaken: showNameTaken});

  return (
    <Layout
      footer={
        <PrimaryButton
          text={t('save')}
          state={isLoading ? 'LOADING' : 'DEFAULT'}
          disabled={!isValid}
          testID="save-category-button"
          onPress={handleSubmit((values) => createCategory({...values, storeId: store.id}))}
        />
      }
    >
      <CategoryForm control={control} hasUnsavedChanges={isDirty} isSaving={isLoading} />
    </Layout>
  );
}
