/*
 * Checks who decides whether the alert stays on screen after the cross is pressed, and when the
 * cross or the whole alert is absent.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {AlertMessage} from './AlertMessage';

const onClose = jest.fn();

it.each([
  {name: 'hides itself', props: {}, stays: false, calls: 0},
  {name: 'hides itself and tells', props: {onClose}, stays: false, calls: 1},
  {name: 'leaves the hiding to its caller', props: {onClose, isVisible: true}, stays: true, calls: 1},
])('a press on the cross: $name', ({props, stays, calls}) => {
  // The rows share one mock, so calls made in an earlier row must not count in this one.
  onClose.mockClear();
  render(
    <AlertMessage hierarchy="info" {...props}>
      Hola
    </AlertMessage>,
  );
  fireEvent.press(screen.getByRole('button', {name: 'Cerrar'}));

  expect(screen.queryByText('Hola') !== null).toBe(stays);
  expect(onClose).toHaveBeenCalledTimes(calls);
});

it('has no cross where it must not be closed, and shows nothing when told so', () => {
  render(<AlertMessage hierarchy="warn" onClose={false} />);
  expect(screen.queryByRole('button')).toBeNull();

  // After a second render, screen reads the new tree, so this alert is looked at alone.
  render(<AlertMessage hierarchy="warn" isVisible={false} />);
  expect(screen.toJSON()).toBeNull();
});
