import {zodResolver} from '@hookform/resolvers/zod';
import {useForm} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {z} from 'zod';
import type {StoreAttribute} from '@/modules/Inventory/types';
import {validateVariantName} from './validateVariantName';
import {validateVariantOptions} from './validateVariantOptions';

interface AttributeFormOptions {
  /** What is being edited. */
  attribute?: StoreAttribute;
  /** What the product comes in already. */
  existingVariantNames?: string[];
}

export interface AttributeFormValues {
  name: string;
  /** Those with an id are stored already. */
  options: {optionValue: string; id?: string}[];
}

export const EMPTY_ATTRIBUTE: AttributeFormValues = {name: '', options: [{optionValue: ''}]};

export const attributeToFormValues = ({name, options}: StoreAttribute): AttributeFormValues => ({
  name,
  options: options.map(({id, value}) => ({optionValue: value, id})),
});

/** The form of what products differ in: its name, such as "Size", and the options to choose from. */
export function useAttributeForm({attribute, existingVariantNames = []}: AttributeFormOptions = {}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const text = z.string().trim().min(1, t('variantForm.required'));

  const schema = z.object({
    name: text.superRefine((name, context) => {
      const {isValid, error} = validateVariantName({name, existingVariantNames, t});
      if (!isValid) context.addIssue({code: 'custom', message: error});
    }),
    options: z
      .array(z.object({optionValue: text, id: z.string().optional()}))
      .min(1)
      .refine((options) => validateVariantOptions(options).isValid),
  });

  return useForm<AttributeFormValues>({
    mode: 'onChange',
    resolver: zodResolver(schema),
    defaultValues: attribute ? attributeToFormValues(attribute) : EMPTY_ATTRIBUTE,
  });
}
