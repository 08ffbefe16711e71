import {isSameText} from '@/modules/core/utils/isSameText';

interface VariantName {
  name: string;
  existingVariantNames: string[];
  /** Translates keys of the section "inventory". */
  t: (key: 'variantForm.duplicateVariantName') => string;
}

/** Turns down the name of a variant that the product has already. */
export function validateVariantName({name, existingVariantNames, t}: VariantName) {
  const isTaken = existingVariantNames.some((existing) => isSameText(existing, name));
  return {isValid: !isTaken, error: isTaken ? t('variantForm.duplicateVariantName') : undefined};
}
