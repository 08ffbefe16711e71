import {useContext} from 'react';
import type {TallimoTheme} from './theme';
import {ThemeContext} from './ThemeProvider';

type Values<Extras> = Omit<Extras, keyof TallimoTheme>;

/** Draws up a component's styles from the theme and the component's own values. */
export function useThemedStyleAdapter<Styles, Extras = unknown>(
  createStyles: (theme: TallimoTheme & Extras) => Styles,
  ...[extras]: object extends Values<Extras> ? [extras?: Values<Extras>] : [extras: Values<Extras>]
) {
  const {theme} = useContext(ThemeContext);
  return {style: createStyles({...theme, ...extras} as TallimoTheme & Extras)};
}
