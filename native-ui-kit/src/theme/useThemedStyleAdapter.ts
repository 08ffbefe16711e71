import {useContext} from 'react';
import type {TallimoTheme} from './theme';
import {ThemeContext} from './ThemeProvider';

type Values<Extras> = Omit<Extras, keyof TallimoTheme>;

/** Draws up a component's styles from the theme and the component's own values, which are plain data. */
export function useThemedStyleAdapter<Styles, Extras = unknown>(
  createStyles: (theme: TallimoTheme & Extras) => Styles,
  ...[extras]: object extends Values<Extras> ? [extras?: Values<Extras>] : [extras: Values<Extras>]
) {
  const {theme} = useContext(ThemeContext);
  const sheets = findSheets(createStyles, theme);
  const key = JSON.stringify(extras) ?? '';

  const known = sheets.get(key) as Styles | undefined;
  if (known) return {style: known};

  const style = createStyles({...theme, ...extras} as TallimoTheme & Extras);
  if (sheets.size >= MOST_SHEETS) sheets.clear();
  sheets.set(key, style);
  return {style};
}

/** What a function has drawn up already: drawing it up again for each row would take most of a list's time. */
function findSheets(createStyles: object, theme: TallimoTheme) {
  const known = drawnUp.get(createStyles);
  if (known?.theme === theme) return known.sheets;

  const sheets = new Map<string, unknown>();
  drawnUp.set(createStyles, {theme, sheets});
  return sheets;
}

const drawnUp = new WeakMap<object, {theme: TallimoTheme; sheets: Map<string, unknown>}>();

/** A component whose values follow a finger would else keep a sheet for each of its places. */
const MOST_SHEETS = 50;
