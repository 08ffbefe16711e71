import {useNavigation, useRoute, type RouteProp} from '@react-navigation/native';
import {PrimaryButton} from 'native-ui-kit';
import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Layout} from '@/modules/core/design/Layout';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {ProductForm} from '@/modules/Inventory/components/ProductForm/ProductForm';
import {useHandleProductSubmit} from '@/modules/Inventory/hooks/useHandleProductSubmit';
import {useHasVariants} from '@/modules/Inventory/hooks/useHasVariants';
import {useProductForm, type ProductFormState} from '@/modules/Inventory/hooks/useProductForm';
import {useScannedSku} from '@/modules/Inventory/hooks/useScannedSku';
import type {ProductFormValues} from '@/modules/Inventory/utils/productFormSchema';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {useFeatureOnboardingTaskHandler} from '@/modules/Onboarding/hooks/useFeatureOnboardingTaskHandler';
import {TaskType} from '@/modules/Onboarding/types';

/** The general data of a new product. */
export function CreateProductPage() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});
  const navigation = useNavigation();
  const {params} = useRoute<RouteProp<Screens, 'CreateProductPage'>>();
  const {isConnected} = useInternetConnection();
  const {hasVariants} = useHasVariants();
  const {isTaskCompleted} = useFeatureOnboarding();
  const {handleTaskCompletion} = useFeatureOnboardingTaskHandler();

  const form = useProductForm({hasVariants});
  const {control, setValue, trigger, hasChanges} = form;
  const {isValid} = form.formState;
  useScannedSku(setValue);
  useTypedBefore(setValue, params?.typed);

  const {submitProduct, isSaving} = useHandleProductSubmit({
    form,
    onSuccessNavigation() {
      const openInventory = () => navigation.navigate('Inventory', undefined, {pop: true, merge: true});
      if (!isTaskCompleted(TaskType.CREATE_PRODUCT)) {
        return handleTaskCompletion({taskType: TaskType.CREATE_PRODUCT, onClose: openInventory});
      }
      return params?.isMainFlow ? openInventory() : navigation.goBack();
    },
  });

  return (
    <Layout
      footer={
        <PrimaryButton
          text={t('save')}
          state={isSaving ? 'LOADING' : 'DEFAULT'}
          disabled={!isValid || !isConnected}
          testID="save-product-button"
          onPress={submitProduct}
        />
      }
    >
      <ProductForm
        control={control}
        setValue={setValue}
        trigger={trigger}
        hasVariants={hasVariants}
        hasUnsavedChanges={hasChanges || hasVariants}
        isSaving={isSaving}
      />
    </Layout>
  );
}

/** Goes on with what the short form held. */
function useTypedBefore(setValue: ProductFormState['setValue'], {name, price, stock}: Partial<ProductFormValues> = {}) {
  const take = useEffectEvent(() => {
    const options = {shouldDirty: true, shouldValidate: true};
    if (name) setValue('name', name, options);
    if (price !== undefined) setValue('price', price, options);
    if (stock !== undefined) setValue('stock', stock, options);
  });
  useEffect(() => take(), []);
}
