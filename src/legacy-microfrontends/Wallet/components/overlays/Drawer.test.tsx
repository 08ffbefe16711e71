/*
 * Checks that the cross and the system's request to close each reach onDismiss once.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Modal} from 'react-native';
import {Text} from '../foundations/Text';
import {Drawer} from './Drawer';

it('asks once to be closed for each press, and leaves the closing to its caller', () => {
  const onDismiss = jest.fn();
  render(
    <Drawer isVisible onDismiss={onDismiss}>
      <Text>Bancos</Text>
    </Drawer>,
  );

  fireEvent.press(screen.getByRole('button', {name: 'Cerrar'}));
  expect(onDismiss).toHaveBeenCalledTimes(1);

  // Native code calls this for Android's back button, so the test calls the prop itself.
  screen.UNSAFE_getByType(Modal).props.onRequestClose();
  expect(onDismiss).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Bancos')).toBeTruthy();
});
