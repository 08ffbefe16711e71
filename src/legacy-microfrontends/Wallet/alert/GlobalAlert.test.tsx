/*
 * Drives GlobalAlert with real modal state and a fake clock, to show that a second message is not
 * cut short by the first one's timer.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import {Platform, Text} from 'react-native';
import {useModalState} from '../hooks/useModalState';
import type {GlobalAlertOptions} from './AlertBanner';
import {GlobalAlert} from './GlobalAlert';

// An empty hook stands in, as the back button plays no part here.
jest.mock('@/modules/core/navigation/useBackPress', () => ({useBackPress: () => {}}));

function Wallet() {
  const {opened, value, open, close} = useModalState<GlobalAlertOptions>();
  return (
    <GlobalAlert open={opened} options={value} onClose={close}>
      <Text onPress={() => open({message: 'Guardado'})}>Guardar</Text>
      <Text onPress={() => open({message: 'No se guardó', type: 'danger'})}>Fallar</Text>
    </GlobalAlert>
  );
}

/**
 * Moves the clock inside act, so updates made by timers are drawn before the next check.
 */
const wait = (duration: number) => act(async () => jest.advanceTimersByTime(duration));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each(['android', 'ios'] as const)('gives each message its own time on %s', async (os) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(<Wallet />, {wrapper: ThemeProvider});
  fireEvent.press(screen.getByText('Guardar'));
  await wait(2000);
  expect(screen.getByText('Guardado')).toBeTruthy();

  // The second message starts at 2000 ms. At 4510 it must still be there, though the first would
  // have ended at 3000; by 5010 its own 3000 have passed.
  fireEvent.press(screen.getByText('Fallar'));
  await wait(10);
  await wait(2500);
  expect(screen.getByText('No se guardó')).toBeTruthy();
  expect(screen.getByRole('button', {name: 'Cerrar'})).toBeTruthy();
  await wait(500);
  // Looks for the button, which goes as soon as the alert closes, while the text stays until the
  // slide back ends.
  expect(screen.queryByRole('button', {name: 'Cerrar'})).toBeNull();
});
