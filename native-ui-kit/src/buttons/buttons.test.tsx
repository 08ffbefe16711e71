import {fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {ThemeProvider} from '../theme/ThemeProvider';
import {Button as ButtonV3} from '../v3/Button';
import {Button} from './Button';
import {PrimaryButton} from './PrimaryButton';

const onPress = jest.fn();

it.each<{name: string; button: ReactElement; presses: number}>([
  {name: 'PrimaryButton', button: <PrimaryButton text="Ok" onPress={onPress} />, presses: 1},
  {name: 'loading PrimaryButton', button: <PrimaryButton text="Ok" state="LOADING" onPress={onPress} />, presses: 1},
  {
    name: 'PrimaryButton in the disabled state',
    button: <PrimaryButton text="Ok" state="DISABLED" onPress={onPress} />,
    presses: 0,
  },
  {
    name: 'disabled, loading PrimaryButton',
    button: <PrimaryButton text="Ok" state="LOADING" disabled onPress={onPress} />,
    presses: 0,
  },
  {name: 'loading Button', button: <Button Label="Ok" loading onPress={onPress} />, presses: 1},
  {name: 'Button that only looks disabled', button: <Button Label="Ok" fakeDisabled onPress={onPress} />, presses: 1},
  {name: 'Button of the type disabled', button: <Button Label="Ok" type="disabled" onPress={onPress} />, presses: 1},
  {name: 'white disabled Button', button: <Button Label="Ok" disabledWhite onPress={onPress} />, presses: 0},
  {name: 'loading third-generation Button', button: <ButtonV3 label="Ok" loading onPress={onPress} />, presses: 0},
])('a $name reports $presses presses', ({button, presses}) => {
  onPress.mockClear();
  render(button, {wrapper: ThemeProvider});
  fireEvent.press(screen.getByRole('button', {name: 'Ok'}));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
