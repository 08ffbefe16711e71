import {isSameText} from '@/modules/core/utils/isSameText';

interface OptionError {
  index: number;
  type: 'duplicate';
}

/** Finds the options of a variant that repeat one before them. Empty ones are still being filled in. */
export function validateVariantOptions(options: {optionValue: string; id?: string}[]) {
  const repeatsEarlier = (value: string, index: number) =>
    options.slice(0, index).some((earlier) => isSameText(earlier.optionValue, value));
  const errors = options.flatMap(({optionValue}, index): OptionError[] =>
    optionValue.trim() && repeatsEarlier(optionValue, index) ? [{index, type: 'duplicate'}] : [],
  );

  return {isValid: errors.length === 0, errors};
}
