/*
 * Checks that the hook draws new styles when a component's values or the theme change, and reuses
 * the ones it has drawn up before. The tests run under the real provider, so a theme change takes
 * the same way as in an app.
 */
import {act, renderHook} from '@testing-library/react-native';
import {use, type ReactNode} from 'react';
import {tallimoTheme, type TallimoTheme} from './theme';
import {ThemeContext, ThemeProvider} from './ThemeProvider';
import {useThemedStyleAdapter} from './useThemedStyleAdapter';

const wrapper = ({children}: {children: ReactNode}) => <ThemeProvider>{children}</ThemeProvider>;

/**
 * Stands outside the tests because the hook remembers styles per function.
 */
const createStyles = ({spacing, isWide}: TallimoTheme & {isWide: boolean}) => ({
  box: {padding: isWide ? 100 : spacing.m},
});

it('draws styles from the theme and the values of the moment', () => {
  const {result, rerender} = renderHook(
    ({isWide}: {isWide: boolean}) => useThemedStyleAdapter(createStyles, {isWide}),
    {
      wrapper,
      initialProps: {isWide: false},
    },
  );
  expect(result.current.style.box.padding).toBe(tallimoTheme.spacing.m);

  rerender({isWide: true});
  expect(result.current.style.box.padding).toBe(100);
});

it('follows a change of theme', () => {
  const {result} = renderHook(
    () => ({...useThemedStyleAdapter(createStyles, {isWide: false}), setTheme: use(ThemeContext).setTheme}),
    {wrapper},
  );
  // A new theme object is needed, since remembered styles are dropped by identity, not by content.
  act(() => result.current.setTheme({...tallimoTheme, spacing: {...tallimoTheme.spacing, m: 3}}));
  expect(result.current.style.box.padding).toBe(3);
});

it('draws the same styles up only once, however many others there are', () => {
  const createSized = jest.fn(({size}: TallimoTheme & {size: number}) => ({box: {width: size}}));
  const {rerender} = renderHook(({size}: {size: number}) => useThemedStyleAdapter(createSized, {size}), {
    wrapper,
    initialProps: {size: 0},
  });
  // Fifty sizes just fill the store, which is only emptied before a 51st, so the second pass must
  // add no calls.
  const sizes = Array.from({length: 50}, (_, size) => size);
  [...sizes, ...sizes].forEach((size) => rerender({size}));
  expect(createSized).toHaveBeenCalledTimes(50);
});
