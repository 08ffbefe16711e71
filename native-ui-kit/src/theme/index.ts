export {ThemeContext, ThemeProvider, useTheme} from './ThemeProvider';
export {ThemeNames, themes, type TallimoTheme} from './theme';
export {tallimoOldTheme} from './tallimoOldTheme';
export {resPx, resText} from './sizes';
export {useThemedStyleAdapter} from './useThemedStyleAdapter';
