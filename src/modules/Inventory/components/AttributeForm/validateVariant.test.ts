/*
 * Checks both validators of a variant, for repeats that differ only in capitals or in the spaces
 * around them.
 */
import {validateVariantName} from './validateVariantName';
import {validateVariantOptions} from './validateVariantOptions';

it('finds the options and the name that a variant has already', () => {
  // ' rojo' at 3 repeats 0 and 'AZUL' at 5 repeats 2, while the second empty option, at 4, isn't
  // reported.
  const options = ['Rojo', '', 'Azul', ' rojo', '', 'AZUL'].map((optionValue) => ({optionValue}));
  expect(validateVariantOptions(options).errors.map(({index}) => index)).toEqual([3, 5]);
  expect(validateVariantOptions(options.slice(0, 3)).isValid).toBe(true);

  const t = (key: string) => key;
  const validate = (name: string) => validateVariantName({name, existingVariantNames: ['Talla'], t});
  expect(validate('talla ')).toEqual({isValid: false, error: 'variantForm.duplicateVariantName'});
  expect(validate('Color').isValid).toBe(true);
});
