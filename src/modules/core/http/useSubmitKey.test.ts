import {renderHook} from '@testing-library/react-native';
import {useSubmitKey} from './useSubmitKey';

jest.mock('@/platform/random', () => {
  let ids = 0;
  return {random: {uuid: () => `id ${++ids}`}};
});

const sale = {description: 'Venta 15261030', value: 50, contactId: 'marta'};

it.each([
  {again: {...sale, description: 'Venta 15261031', id: 'made anew'}, isSame: true},
  {again: {...sale, value: 60}, isSame: false},
  {again: {...sale, contactId: 'luis'}, isSame: false},
  {first: {...sale, description: 'Mesa 4'}, again: {...sale, description: 'Mesa 5'}, isSame: false},
])('after a failure, $again is the same submit: $isSame', async ({first = sale, again, isSame}) => {
  const {current: submit} = renderHook(() => useSubmitKey()).result;
  const keys: string[] = [];
  const fail = (key: string) => Promise.reject(keys.push(key));

  await submit(first, fail).catch(() => {});
  await submit(again, fail).catch(() => {});
  expect(keys[0] === keys[1]).toBe(isSame);
});
