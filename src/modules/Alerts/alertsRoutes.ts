import type {NavigatorScreenParams} from '@react-navigation/native';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import type {FeatureRoutes} from '@/modules/core/navigation/routes';

/** The inbox has a stack of its own. */
export type AlertsInBoxParamList = {
  /** `id` names the alert to open. */
  Inbox: {id?: string} | undefined;
};

export type AlertsParamList = {
  Inbox: NavigatorScreenParams<AlertsInBoxParamList> | undefined;
};

export const alertsRoutes: FeatureRoutes<AlertsParamList> = {
  Inbox: {
    component: lazyScreen(() => import('./AlertsInBoxNavigator'), 'AlertsInBoxNavigator'),
    options: {headerShown: false},
  },
};
