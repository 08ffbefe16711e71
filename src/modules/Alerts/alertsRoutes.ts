import {lazyScreen} from '@/modules/core/navigation/lazyScreen';

export type AlertsInBoxParamList = {
  /** `id` names the alert to open. */
  Inbox: {id?: string} | undefined;
};

export const AlertsInBoxNavigator = lazyScreen(() => import('./AlertsInBoxNavigator'), 'AlertsInBoxNavigator');
