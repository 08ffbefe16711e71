import type {NavigatorScreenParams} from '@react-navigation/native';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import type {FeatureRoutes} from '@/modules/core/navigation/routes';
import type {ProfileParamList} from './ProfileNavigator';

/** The profile has a stack of its own. */
export const profileRoutes: FeatureRoutes<{Profile: NavigatorScreenParams<ProfileParamList> | undefined}> = {
  Profile: {
    component: lazyScreen(() => import('./ProfileNavigator'), 'ProfileNavigator'),
    options: {headerShown: false},
  },
};
