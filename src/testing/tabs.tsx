import {useIsFocused} from '@react-navigation/native';
import {useState, type ComponentType} from 'react';

const {WelcomeTabs: RealTabs} = jest.requireActual<{WelcomeTabs: ComponentType}>(
  '@/modules/core/shell/tabs/WelcomeTabs',
);

/** The app's tabs lie beneath every tested screen, but load nothing until it is left. */
export function WelcomeTabs() {
  const isFocused = useIsFocused();
  const [isDrawn, setIsDrawn] = useState(isFocused);
  if (isFocused && !isDrawn) setIsDrawn(true);
  return isDrawn ? <RealTabs /> : null;
}
