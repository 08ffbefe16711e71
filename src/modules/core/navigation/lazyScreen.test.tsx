import '@/modules/core/language/i18n';
import {NavigationContext} from '@react-navigation/native';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import type {ContextType} from 'react';
import {Text} from 'react-native';
import {crashReporter} from '@/platform/crashReporter';
import {lazyScreen} from './lazyScreen';

jest.mock('react-native-safe-area-context', () => ({useSafeAreaInsets: () => ({bottom: 0})}));

const navigation = {canGoBack: () => true, goBack: jest.fn()};
const report = jest.spyOn(crashReporter, 'captureException');

let isBroken = true;
function Stats() {
  if (isBroken) throw new Error('No figures');
  return <Text>Figures</Text>;
}

it.each([
  {trouble: 'breaks', load: async () => ({Stats}), reports: [expect.objectContaining({message: 'No figures'})]},
  {
    trouble: "can't be loaded",
    load: async () => (isBroken ? Promise.reject(new Error('offline')) : {Stats}),
    reports: [],
  },
])('offers another try and the way back when a screen $trouble', async ({load, reports}) => {
  isBroken = true;
  jest.clearAllMocks();
  // React writes each error to the console as well.
  const consoleError = jest.spyOn(console, 'error').mockReturnValue();
  const Screen = lazyScreen(load, 'Stats');
  render(
    <ThemeProvider>
      <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
        <Screen />
      </NavigationContext>
    </ThemeProvider>,
  );

  fireEvent.press(await screen.findByText('Atrás'));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(report.mock.calls.map(([error]) => error)).toEqual(reports);

  isBroken = false;
  fireEvent.press(screen.getByText('Intentar de nuevo'));
  expect(await screen.findByText('Figures')).toBeVisible();
  consoleError.mockRestore();
});
