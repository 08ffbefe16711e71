/*
 * Keeps the current theme in state and shares it, together with its setter, through a context.
 */
import {createContext, useContext, useEffect, useState, type ReactNode} from 'react';
import {answerKeys} from '../keyboard/answerKeys';
import {keepPageAboveKeyboard} from '../keyboard/keepPageAboveKeyboard';
import {followMotionSetting} from '../overlays/reducedMotion';
import {themes, ThemeNames, type TallimoTheme} from './theme';

interface ThemeContextValue {
  theme: TallimoTheme;
  setTheme: (theme: TallimoTheme) => void;
}

// The kit is always drawn inside a provider, so readers needn't check for the empty record.
export const ThemeContext = createContext({} as ThemeContextValue);

export function ThemeProvider({children}: {children: ReactNode}) {
  const [theme, setTheme] = useState<TallimoTheme>(themes[ThemeNames.TALLIMO_THEME]);
  // These functions are the effects themselves: each runs on mount, and a function it returns is
  // its clean-up.
  useEffect(answerKeys, []);
  useEffect(keepPageAboveKeyboard, []);
  useEffect(followMotionSetting, []);

  return <ThemeContext value={{theme, setTheme}}>{children}</ThemeContext>;
}

/**
 * Leaves out the setter; code that changes the theme reads `ThemeContext` itself.
 */
export function useTheme() {
  const {theme} = useContext(ThemeContext);
  return {theme};
}
