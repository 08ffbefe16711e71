import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import type {FeatureRoutes} from '@/modules/core/navigation/routes';

export type NoticeParamList = {
  legalNotification: undefined;
  CompleteProfileModal: undefined;
};

export const noticeRoutes: FeatureRoutes<NoticeParamList> = {
  legalNotification: {
    component: lazyScreen(() => import('./LegalNotificationModal'), 'LegalNotificationModal', null),
    isSheet: true,
  },
  CompleteProfileModal: {
    component: lazyScreen(() => import('./CompleteProfileModal'), 'CompleteProfileModal', null),
    isSheet: true,
  },
};
