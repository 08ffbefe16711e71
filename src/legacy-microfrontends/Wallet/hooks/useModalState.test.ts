import {act, renderHook} from '@testing-library/react-native';
import {Platform} from 'react-native';
import {useModalState} from './useModalState';

const useTwo = () => ({first: useModalState<string>(), second: useModalState<string>()});

it.each([
  {os: 'ios' as const, isFirstOpen: false},
  {os: 'android' as const, isFirstOpen: true},
])('opens a second one on $os', async ({os, isFirstOpen}) => {
  jest.replaceProperty(Platform, 'OS', os);
  const {result} = renderHook(useTwo);
  await act(() => result.current.first.open('one'));
  await act(() => result.current.second.open('two'));
  expect(result.current.first).toMatchObject({opened: isFirstOpen, value: 'one'});
  expect(result.current.second).toMatchObject({opened: true, value: 'two'});

  await act(() => result.current.second.open());
  expect(result.current.second).toMatchObject({opened: true, value: null});
});

it('shows only the last of several opened at once on iOS', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const {result} = renderHook(useTwo);
  await act(() => Promise.all([result.current.first.open(), result.current.second.open()]));
  expect([result.current.first.opened, result.current.second.opened]).toEqual([false, true]);
});
