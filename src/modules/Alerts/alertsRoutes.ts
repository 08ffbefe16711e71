import type {NavigatorScreenParams} from '@react-navigation/native';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {lazySheet} from '@/modules/core/navigation/lazySheet';
import type {FeatureRoutes} from '@/modules/core/navigation/routes';
import type {AlertsInBoxParamList} from './AlertsInBoxNavigator';
import type {InboxAlert} from './types';
import type {InboxAlertDetails} from './utils/alertDetails';

export type AlertsParamList = {
  Inbox: NavigatorScreenParams<AlertsInBoxParamList> | undefined;
  /** The alert as it was when it was opened. */
  AlertDetail: {alert: InboxAlert; details: InboxAlertDetails};
};

export const alertsRoutes: FeatureRoutes<AlertsParamList> = {
  Inbox: {
    component: lazyScreen(() => import('./AlertsInBoxNavigator'), 'AlertsInBoxNavigator'),
    options: {headerShown: false},
  },
  AlertDetail: lazySheet(() => import('./screens/AlertDetail/AlertDetail'), 'AlertDetail'),
};
