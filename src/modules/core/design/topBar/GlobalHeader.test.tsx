import '@/modules/core/language/i18n';
import {createBottomTabNavigator, type BottomTabScreenProps} from '@react-navigation/bottom-tabs';
import {NavigationContainer, type ParamListBase} from '@react-navigation/native';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {resPx, ThemeProvider} from 'native-ui-kit';
import {tallimoTheme} from 'native-ui-kit/theme/theme';
import {Text} from 'react-native';
import {GlobalHeader, globalHeaderStyles} from './GlobalHeader';

const Tab = createBottomTabNavigator();
const searches: string[] = [];

function List({route}: BottomTabScreenProps<ParamListBase>) {
  const {topbarSearch: search = 'all'} = (route.params ?? {}) as {topbarSearch?: string};
  if (searches.at(-1) !== search) searches.push(search);
  return <Text>{search}</Text>;
}

const field = () => screen.queryByTestId('clearValueTestId');
const type = (text: string) => fireEvent.changeText(field()!, text);
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const canClose = () => screen.queryByTestId('closeIcon') !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('hands the search to the screen after a pause, and takes it back when the field is closed', async () => {
  render(
    <ThemeProvider>
      <NavigationContainer>
        <Tab.Navigator screenOptions={{header: () => <GlobalHeader isSimpleHeader hasSearchIcon title="List" />}}>
          <Tab.Screen name="List" component={List} />
        </Tab.Navigator>
      </NavigationContainer>
    </ThemeProvider>,
  );
  fireEvent.press(screen.getByTestId('search-icon'));
  for (const text of ['r', 'ri', 'ric']) {
    type(text);
    await pass(400);
  }
  expect(searches).toEqual(['all']);
  await pass(100);
  expect(searches).toEqual(['all', 'ric']);

  // More typing just before the way back would show keeps it hidden, so that no search comes after a close.
  await pass(990);
  type('rice');
  await pass(1490);
  expect(canClose()).toBe(false);
  await pass(10);
  expect(canClose()).toBe(true);

  fireEvent.press(screen.getByTestId('closeIcon'));
  await pass(2000);
  expect(searches).toEqual(['all', 'ric', 'rice', 'all']);
  expect(field()).toBeNull();
});

it.each([
  {isConnected: true, inset: 44, minHeight: resPx(56) + 44, paddingTop: 44},
  {isConnected: true, inset: 0, minHeight: resPx(56), paddingTop: tallimoTheme.spacing.xs},
  {isConnected: false, inset: 44, minHeight: resPx(56), paddingTop: 0},
])(
  'is $minHeight high below an inset of $inset when the connection is $isConnected',
  ({isConnected, inset, ...size}) => {
    const insets = {top: inset, bottom: 0, left: 0, right: 0};
    const {
      minHeight,
      paddingVertical,
      paddingTop = paddingVertical,
    } = globalHeaderStyles({
      ...tallimoTheme,
      insets,
      isConnected,
    }).bar;
    expect({minHeight, paddingTop}).toEqual(size);
  },
);
