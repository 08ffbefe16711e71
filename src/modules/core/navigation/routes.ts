import type {StackNavigationOptions} from '@react-navigation/stack';
import type {ParseKeys} from 'i18next';
import type {ComponentType, ReactNode} from 'react';

/** What a screen asks of the app's top bar. */
export interface GlobalHeaderProps {
  /** A text's key, or a name as it stands. */
  title?: string;
  hasHelpIcon?: boolean;
  hasNotificationIcon?: boolean;
  hasStoreName?: boolean;
  hasUserIcon?: boolean;
  hasSearchIcon?: boolean;
  isSimpleHeader?: boolean;
  childrenRightIcons?: ReactNode;
}

export type ScreenOptions = StackNavigationOptions & {globalHeaderProps?: GlobalHeaderProps};

/** One screen of the main stack, opened by its name in the feature's routes. */
export interface Route<Params = any> {
  // `lazyScreen` gives it; which props the screen takes is checked where the screen names its route.
  component: ComponentType<any> & {preload?: () => Promise<unknown>};
  /** A sheet or question that slides up over the page, in place of a page with the top bar. */
  isSheet?: boolean;
  options?: ScreenOptions | ((screen: {route: {params: Params}}) => ScreenOptions);
}

/** The screens that a feature brings to the main stack. `ParamList` says what each of them takes. */
export type FeatureRoutes<ParamList> = {[Name in keyof ParamList]-?: Route<ParamList[Name]>};

/** The options of a page with an arrow back and a name in its top bar. */
export const named = (name: string, more?: GlobalHeaderProps): ScreenOptions => ({
  globalHeaderProps: {isSimpleHeader: true, title: name, ...more},
});

/** The same with a text's key, which the top bar translates. */
export const titled = (title: ParseKeys | '', more?: GlobalHeaderProps) => named(title, more);
