import {useIsFocused} from '@react-navigation/native';
import {renderHook} from '@testing-library/react-native';
import {BackHandler, Platform} from 'react-native';
import {useBackPress} from './useBackPress';

jest.mock('@react-navigation/native', () => ({useIsFocused: jest.fn()}));

it('asks the latest handler, and only while the screen has focus', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const event = {type: 'hardwareBackPress', timeStamp: 0};
  let press: Parameters<typeof BackHandler.addEventListener>[1] | undefined;
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    press = listener;
    return {remove: () => void (press = undefined)};
  });

  jest.mocked(useIsFocused).mockReturnValue(true);
  const {rerender} = renderHook(useBackPress, {initialProps: () => false});
  expect(press?.(event)).toBe(false);
  rerender(() => true);
  expect(press?.(event)).toBe(true);

  jest.mocked(useIsFocused).mockReturnValue(false);
  rerender(() => true);
  expect(press).toBeUndefined();
});
