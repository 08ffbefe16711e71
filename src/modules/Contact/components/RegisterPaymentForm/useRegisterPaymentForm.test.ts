/*
 * Runs the hook with the real schema and checks error messages, validity and the values a submit
 * handler gets. The messages are compared as Spanish text, so the texts are imported for their
 * side effect.
 */
import '@/modules/core/language/addSignedInTexts';
import {act, renderHook} from '@testing-library/react-native';
import {useRegisterPaymentForm} from './useRegisterPaymentForm';

// No amount and '0' both start as an empty field and miss the required value, whereas '-5' stays a
// number and fails for not being positive.
it.each([
  {amount: undefined, error: 'Debes ingresar un valor'},
  {amount: '0', error: 'Debes ingresar un valor'},
  {amount: '-5', error: 'El valor debe ser mayor a cero'},
  {amount: '70.5', error: undefined},
])('says of the amount $amount: $error', async ({amount, error}) => {
  const {result} = renderHook(() => useRegisterPaymentForm(amount));
  // Validation has to be started by hand, as the form otherwise waits for a field to be left.
  await act(() => result.current.trigger());
  expect(result.current.getFieldState('value').error?.message).toBe(error);
  expect(result.current.isValid).toBe(!error);
});

it('can be saved once there is an amount, and sends the method as text', async () => {
  const {result} = renderHook(() => useRegisterPaymentForm());
  expect(result.current.isValid).toBe(false);

  act(() => result.current.setValue('value', 70.5));
  act(() => result.current.setValue('description', '  '));
  // True without leaving a field, because the hook checks the watched values itself.
  expect(result.current.isValid).toBe(true);

  const onSubmit = jest.fn();
  await act(() => result.current.handleSubmit(onSubmit)());
  // The schema trims the two blanks to an empty text and turns the number of the cash method into
  // '1'.
  expect(onSubmit.mock.calls[0][0]).toEqual({
    value: 70.5,
    date: undefined,
    description: '',
    paymentTypeId: '1',
  });
});
