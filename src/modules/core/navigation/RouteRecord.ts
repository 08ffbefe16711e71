import type {ComponentType} from 'react';
import type {ParamListBase, RouteProp} from '@react-navigation/native';
import type {StackNavigationOptions, StackNavigationProp} from '@react-navigation/stack';
import type {TFunction} from 'i18next';

/** What a screen asks of the app's top bar. */
export interface GlobalHeaderProps {
  title?: string;
  hasHelpIcon?: boolean;
  hasNotificationIcon?: boolean;
  hasStoreName?: boolean;
  hasUserIcon?: boolean;
  hasSearchIcon?: boolean;
  isSimpleHeader?: boolean;
  childrenRightIcons?: React.ReactNode;
}

export type ScreenOptions = StackNavigationOptions & {globalHeaderProps?: GlobalHeaderProps};

export interface ScreenOptionsArguments {
  navigation: StackNavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
  t: TFunction;
}

/** One screen of a stack. The features' route tables are lists of these. */
export interface RouteRecord<Name extends string = string> {
  name: Name;
  // Each screen takes the params of its own route, which the feature's param list describes.
  component: ComponentType<any>;
  options?: ScreenOptions | ((screen: ScreenOptionsArguments) => ScreenOptions);
  initialParams?: object;
}
