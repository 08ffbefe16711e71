import type {NavigationProp, ParamListBase} from '@react-navigation/native';

type Navigation = Pick<NavigationProp<ParamListBase>, 'reset' | 'goBack'>;

/** Leaves a screen: to the tabs when nothing lies beneath it, else back. */
export function resetNavigation(isFirstScreen: boolean, onBack: (() => void) | undefined, navigation: Navigation) {
  if (isFirstScreen) navigation.reset({index: 0, routes: [{name: 'WelcomeTabs'}]});
  else if (onBack) onBack();
  else navigation.goBack();
}
