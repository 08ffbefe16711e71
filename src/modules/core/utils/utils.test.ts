/*
 * Checks the press guard under fake timers, the choice between a view and its placeholder, and the
 * search for variant options and names that are taken already.
 */
import {validateVariantName} from '@/modules/Inventory/utils/validateVariantName';
import {validateVariantOptions} from '@/modules/Inventory/utils/validateVariantOptions';
import {debouncePress} from './debouncePress';
import {withLoading} from './withLoading';

it('lets one of several rapid calls through', () => {
  jest.useFakeTimers();
  const save = jest.fn();
  const press = debouncePress(save);

  press(1);
  press(2);
  jest.advanceTimersByTime(500);
  press(3);
  // The call with 2 comes right after 1 and is dropped, not postponed; 500 ms later the guard lets
  // 3 through.
  expect(save.mock.calls).toEqual([[1], [3]]);
  jest.useRealTimers();
});

it.each([
  {values: [{total: 0}, false, undefined], shown: 'skeleton'},
  {values: [{total: 0}, true, undefined], shown: 'view'},
  {values: [{total: 0}, false, 0], shown: 'view'},
])('shows the $shown for $values', ({values, shown}) => {
  expect(withLoading('view', values, 'skeleton')).toBe(shown);
});

it('finds the options and the name that a variant has already', () => {
  const options = ['Rojo', '', 'Azul', ' rojo', '', 'AZUL'].map((optionValue) => ({optionValue}));
  // Without regard to case and blanks, index 3 repeats index 0 and index 5 repeats index 2. The
  // later one of each pair gets the error.
  expect(validateVariantOptions(options).errors.map(({index}) => index)).toEqual([3, 5]);
  expect(validateVariantOptions(options.slice(0, 3)).isValid).toBe(true);

  // Gives back the key itself, so the expected error needs no translation.
  const t = (key: string) => key;
  const validate = (name: string) => validateVariantName({name, existingVariantNames: ['Talla'], t});
  expect(validate('talla ')).toEqual({isValid: false, error: 'variantForm.duplicateVariantName'});
  expect(validate('Color').isValid).toBe(true);
});
