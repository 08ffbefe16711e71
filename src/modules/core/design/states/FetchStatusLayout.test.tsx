/*
 * Checks what FetchStatusLayout shows in place of its content and how refetch is reached. The
 * language module is imported for its side effect, since the retry button is looked up by its
 * translated label.
 */
import '@/modules/core/language/i18n';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import type {ComponentProps} from 'react';
import {RefreshControl, Text, View} from 'react-native';
import {FetchStatusLayout} from './FetchStatusLayout';

const show = (props: ComponentProps<typeof FetchStatusLayout>) =>
  render(
    <ThemeProvider>
      <FetchStatusLayout {...props}>
        <Text>Content</Text>
      </FetchStatusLayout>
    </ThemeProvider>,
  );

// The first row sets both flags and so holds the rule that loading wins over an error.
it.each([
  {state: {isLoading: true, isError: true}, shown: 'loading-spinner'},
  {state: {isError: true}, shown: 'generic-error'},
  {state: {isError: true, ErrorComponent: <View testID="own" />}, shown: 'own'},
])('shows $shown in place of the content', ({state, shown}) => {
  show(state);
  expect(screen.getByTestId(shown)).toBeTruthy();
  expect(screen.queryByText('Content')).toBeNull();
});

it('tries again after an error, when it is told how', () => {
  const refetch = jest.fn();
  show({isError: true});
  expect(screen.queryByRole('button')).toBeNull();

  // screen follows the latest render, so the queries below look at this tree and not the one
  // above.
  show({isError: true, refetch});
  fireEvent.press(screen.getByRole('button', {name: 'Intentar de nuevo'}));
  expect(refetch).toHaveBeenCalledTimes(1);
});

it('loads anew when the content is pulled down, unless another container holds it', () => {
  const refetch = jest.fn();
  show({refetch});
  // Called straight from the props, as a test has no native pull gesture.
  screen.UNSAFE_getByType(RefreshControl).props.onRefresh();
  expect(refetch).toHaveBeenCalledTimes(1);

  // refetch is given here too, so only the container can be the reason that the control is
  // missing.
  show({refetch, ContainerComponent: View});
  expect(screen.UNSAFE_queryByType(RefreshControl)).toBeNull();
});
