import {act, renderHook} from '@testing-library/react-native';
import {useForm} from 'react-hook-form';
import {useController} from './useController';

it('takes nothing while the form is being saved', async () => {
  const {result} = renderHook(() => {
    const {control, handleSubmit} = useForm({defaultValues: {name: 'Ana'}});
    return {handleSubmit, ...useController({control, name: 'name'}).field};
  });
  let end = () => {};
  const saving = new Promise<void>((resolve) => (end = resolve));
  const type = (name: string) => act(async () => result.current.onChange(name));

  await act(async () => void result.current.handleSubmit(() => saving)());
  await type('Ana María');
  expect(result.current.value).toBe('Ana');

  await act(async () => end());
  await type('Ana María');
  expect(result.current.value).toBe('Ana María');
});
