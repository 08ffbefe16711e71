import {useContext} from 'react';
import type {TallimoTheme} from '../theme/theme';
import {ThemeContext} from '../theme/ThemeProvider';

/** Hands a component's style factory the theme and the component's own values apart from each other. */
export function useThemedStyleAdapterV1<Styles, Inputs = undefined>(
  createStyles: (theme: TallimoTheme, inputs: Inputs) => Styles,
  ...[inputs]: undefined extends Inputs ? [inputs?: Inputs] : [inputs: Inputs]
) {
  const {theme} = useContext(ThemeContext);
  return {style: createStyles(theme, inputs as Inputs)};
}
