import {lazySheet} from '@/modules/core/navigation/lazySheet';
import type {FeatureRoutes} from '@/modules/core/navigation/routes';

export type NoticeParamList = {
  legalNotification: undefined;
  CompleteProfileModal: undefined;
};

export const noticeRoutes: FeatureRoutes<NoticeParamList> = {
  legalNotification: lazySheet(() => import('./LegalNotificationModal'), 'LegalNotificationModal'),
  CompleteProfileModal: lazySheet(() => import('./CompleteProfileModal'), 'CompleteProfileModal'),
};
