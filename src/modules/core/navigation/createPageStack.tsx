import type {ParamListBase} from '@react-navigation/native';
import {createStackNavigator, type StackNavigationOptions} from '@react-navigation/stack';
import type {ComponentProps} from 'react';
import {closeModalBeforePage} from './closeModalsByBack';

/** In a browser a page without `flex` grows with its content, past a window that doesn't scroll. */
export const FULL_PAGE = {flex: 1} as const;

/** Makes a stack whose pages fill the window, each with what scrolls inside it. */
export function createPageStack<ParamList extends ParamListBase>() {
  const Stack = createStackNavigator<ParamList>();

  type NavigatorProps = Omit<ComponentProps<typeof Stack.Navigator>, 'screenOptions'> & {
    screenOptions?: StackNavigationOptions;
  };
  const Navigator = ({screenOptions, ...props}: NavigatorProps) => (
    <Stack.Navigator
      {...props}
      screenListeners={{beforeRemove: closeModalBeforePage}}
      screenOptions={{...screenOptions, cardStyle: [FULL_PAGE, screenOptions?.cardStyle]}}
    />
  );

  return {...Stack, Navigator};
}
