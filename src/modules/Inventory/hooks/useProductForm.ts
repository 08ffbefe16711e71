import {zodResolver} from '@hookform/resolvers/zod';
import {useForm, useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {useFollowRecord, type WholeRecord} from '@/modules/core/forms/useFollowRecord';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import type {Product} from '@/modules/Inventory/types';
import {getValidationSchema, type ProductFormValues} from '@/modules/Inventory/utils/productFormSchema';
import {useVerifyProductNameExists} from './useVerifyProductNameExists';

interface ProductFormOptions {
  /** What is being edited. The form holds it as it was when the form opened. */
  product?: Product;
  hasVariants?: boolean;
}

/** The form of a new product and of one that is being changed. */
export function useProductForm({product, hasVariants}: ProductFormOptions = {}) {
  const {t} = useTranslation();
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {verifyProductNameExists} = useVerifyProductNameExists({product});
  const knownStock = product?.stock;
  const values = product ? productToFormValues(product) : {...EMPTY, isVisible: !isRestaurant};

  const form = useForm<ProductFormValues>({
    mode: 'onTouched',
    resolver: zodResolver(getValidationSchema({t, isRestaurant, verifyProductNameExists, hasVariants, knownStock})),
    defaultValues: values,
  });
  // The kind of store may be known only after the form has opened.
  useFollowRecord({form, record: product ? undefined : values});

  // The form tells of another name only once the back end has judged it.
  const name = useWatch({control: form.control, name: 'name'});
  const {formState} = form;
  return {...form, formState, hasChanges: formState.isDirty || name !== formState.defaultValues?.name};
}

export type ProductFormState = ReturnType<typeof useProductForm>;

const EMPTY: WholeRecord<ProductFormValues> = {
  name: '',
  price: undefined,
  cost: undefined,
  category: undefined,
  image: undefined,
  description: '',
  isVisible: true,
  stock: undefined,
  sku: '',
};

const productToFormValues = (product: Product): WholeRecord<ProductFormValues> => ({
  name: product.name,
  price: product.price,
  cost: product.cost,
  category: product.storeCategoriesId ? {id: product.storeCategoriesId, name: product.categoryName ?? ''} : undefined,
  image: product.imageUrl ? {uri: product.imageUrl} : undefined,
  description: product.description ?? '',
  isVisible: product.isVisible,
  stock: Number.isNaN(product.stock) ? undefined : product.stock,
  sku: product.sku ?? '',
});
