import {useNavigation} from '@react-navigation/native';
import {PrimaryButton} from 'native-ui-kit';
import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {Layout} from '@/modules/core/design/Layout';
import {AS_TYPED} from '@/modules/core/forms/asTyped';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {ProductForm} from '@/modules/Inventory/components/ProductForm/ProductForm';
import {useHandleProductSubmit} from '@/modules/Inventory/hooks/useHandleProductSubmit';
import {useHasVariants} from '@/modules/Inventory/hooks/useHasVariants';
import {useProductForm} from '@/modules/Inventory/hooks/useProductForm';
import {useScannedSku} from '@/modules/Inventory/hooks/useScannedSku';
import type {Product} from '@/modules/Inventory/types';
import {useHasVariantsChanged} from './useHasVariantsChanged';

interface EditProductProps {
  product: Product;
  /** How many units more the user has counted on the way here. */
  counted?: number;
}

/** The general data of a product that is being changed. */
export function EditProduct({product, counted}: EditProductProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.editProduct'});
  const {navigate} = useNavigation();
  const {hasVariants} = useHasVariants();
  const {hasVariantsChanged} = useHasVariantsChanged({productVariants: product.variants});

  const form = useProductForm({product, hasVariants});
  const {control, setValue, hasChanges} = form;
  const {isValid, isDirty} = form.formState;
  const {submitProduct, isSaving, hasFailed} = useHandleProductSubmit({form, product});
  useScannedSku(setValue);

  useEffect(() => {
    if (counted) setValue('stock', roundMoney((product.stock || 0) + counted), AS_TYPED);
  }, [counted, product.stock, setValue]);

  return (
    <Layout
      footer={
        <>
          <PrimaryButton
            text={t('save')}
            state={isSaving ? 'LOADING' : 'DEFAULT'}
            disabled={!hasVariantsChanged && !(isValid && (isDirty || hasFailed))}
            testID="update-product-button"
            onPress={submitProduct}
          />
          <PrimaryButton
            type="LINK"
            colorScheme="DANGER"
            text={t('delete')}
            icon="TrashCanIcon"
            withLinkIcon={false}
            disabled={isSaving}
            testID="delete-product-button"
            onPress={() => navigate('DeleteProduct', {product})}
          />
        </>
      }
    >
      <ProductForm
        control={control}
        setValue={setValue}
        hasVariants={hasVariants}
        hasUnsavedChanges={hasChanges || hasVariantsChanged}
        isSaving={isSaving}
      />
    </Layout>
  );
}
