import {zodResolver} from '@hookform/resolvers/zod';
import {useEffect} from 'react';
import {useForm} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import type {ProductVariant} from '@/modules/Inventory/types';
import {getValidationSchema} from '@/modules/Inventory/utils/productFormSchema';

/** The form of one combination, which is judged as a product without combinations is. */
export function useVariantCombinationForm(variant?: ProductVariant) {
  const {t} = useTranslation();
  const schema = getValidationSchema({
    t,
    isRestaurant: false,
    verifyProductNameExists: async () => false,
    knownStock: variant?.stock,
  });

  const form = useForm({
    mode: 'onChange',
    resolver: zodResolver(schema.pick({sku: true, stock: true, price: true, cost: true})),
    defaultValues: {
      sku: variant?.sku ?? '',
      stock: variant?.stock,
      price: variant?.price || undefined,
      cost: variant?.cost,
    },
  });
  const {trigger} = form;

  // A price that is missing is asked for at once.
  useEffect(() => void trigger(), [trigger]);

  return form;
}
