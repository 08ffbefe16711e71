import {StackActions, useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {usePictureUpload} from '@/modules/core/forms/ImageSelector/usePictureUpload';
import {useWrite} from '@/modules/core/writes/useWrite';
import {SkuAlreadyExist} from '@/modules/Inventory/repositories/saveProducts';
import {useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {Product, ProductVariant} from '@/modules/Inventory/types';
import {describeSaveFailure} from '@/modules/Inventory/utils/describeSaveFailure';
import {formDataToProduct} from '@/modules/Inventory/utils/formDataToProduct';
import type {ProductFormValues} from '@/modules/Inventory/utils/productFormSchema';
import {useCreateProduct} from './useCreateProduct';
import type {ProductFormState} from './useProductForm';
import {useUpdateProduct} from './useUpdateProduct';
import {useVariantsToSave} from './useVariantsToSave';

interface ProductSubmit {
  form: Pick<ProductFormState, 'handleSubmit' | 'setError' | 'reset' | 'formState'>;
  /** What is being edited; absent for a new product. */
  product?: Product;
  /** Where a new product leads. */
  onSuccessNavigation?: (saved: Product) => void;
}

/** Saves the form of a product: first its picture, then the product with its combinations. */
export function useHandleProductSubmit({form, product, onSuccessNavigation}: ProductSubmit) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const navigation = useNavigation();
  const {createProduct} = useCreateProduct();
  const {updateProduct} = useUpdateProduct();
  const uploadPicture = usePictureUpload();
  const readVariants = useVariantsToSave();

  const {write, isWriting, hasFailed} = useWrite({
    async run({values}: {values: ProductFormValues; variants: ProductVariant[]}, steps) {
      const variants = await readVariants();
      const {image} = values;
      const hasNewPicture = Boolean(image?.uri) && image?.uri !== product?.imageUrl;
      const picture = hasNewPicture ? await uploadPicture(image!, steps) : undefined;

      const fields = formDataToProduct(values, picture?.url);
      const {saved, movedStock} = product
        ? await steps.run(updateProduct, {before: product, after: {...product, ...fields, variants}})
        : {saved: await steps.run(createProduct, {product: fields, variants})};
      return {saved, movedStock, failedPicture: picture?.url ? undefined : picture};
    },
    refreshes: 'nothing',
    successToast: ({failedPicture, movedStock}, {values}) => ({
      title: product
        ? t('editProduct.editProductSuccess')
        : t('createProduct.createProductSuccess', {productName: values.name}),
      description: [movedStock, failedPicture && t('createProduct.createProductSuccessWithoutImage')]
        .filter(Boolean)
        .join(' '),
    }),
    failureToast: (error) => describeSaveFailure(error, !product),
    onFailure(error) {
      if (!(error instanceof SkuAlreadyExist)) return;
      form.setError('sku', {message: t('createProduct.createForm.errors.skuAlreadyExist')}, {shouldFocus: true});
    },
    onSuccess({saved, failedPicture}) {
      useNewVariantStore.getState().reset();
      if (!product) useInventoryStore.getState().setLastCategoryCreated();
      form.reset();

      if (failedPicture) {
        const params = {productId: saved.id, imageError: true, isPictureLost: !failedPicture.isRefused};
        navigation.dispatch(StackActions.replace('EditProductPage', params));
      } else if (product) {
        navigation.navigate('Inventory', undefined, {pop: true, merge: true});
      } else {
        onSuccessNavigation?.(saved);
      }
    },
  });

  return {
    submitProduct: form.handleSubmit(async (values) => {
      await write({values, variants: useNewVariantStore.getState().productVariants});
    }),
    isSaving: isWriting || form.formState.isSubmitting,
    hasFailed,
  };
}
