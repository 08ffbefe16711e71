import type {NavigatorScreenParams} from '@react-navigation/native';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import type {FeatureRoutes} from '@/modules/core/navigation/routes';
import type {HelpParamList} from './routes';

/** The help center has a stack of its own. */
export const helpRoutes: FeatureRoutes<{NEW_HELP: NavigatorScreenParams<HelpParamList> | undefined}> = {
  NEW_HELP: {
    component: lazyScreen(() => import('./HelpNavigator'), 'HelpNavigator'),
    options: {headerShown: false},
  },
};
