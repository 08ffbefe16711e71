import {themes, type TallimoTheme} from 'native-ui-kit';

/** Computes a table of styles once, for all drawings, and returns the reader of its entries. */
export function createStylesMapper<Styles extends object>(createStyles: (theme: TallimoTheme) => Styles) {
  const styles = createStyles(themes.tallimoTheme);
  return <Name extends keyof Styles>(name: Name) => styles[name];
}
