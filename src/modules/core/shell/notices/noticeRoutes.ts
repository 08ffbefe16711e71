import {lazySheet} from '@/modules/core/navigation/lazySheet';
import type {FeatureRoutes} from '@/modules/core/navigation/routes';

export type NoticeParamList = {
  legalNotification: undefined;
  CompleteProfileModal: undefined;
  /** `onConfirm` takes the step back, or with `isRestart` the restart, that unsaved changes held up. */
  ConfirmDiscard: {isRestart?: boolean; onConfirm: () => void};
};

export const noticeRoutes: FeatureRoutes<NoticeParamList> = {
  legalNotification: lazySheet(() => import('./LegalNotificationModal'), 'LegalNotificationModal'),
  CompleteProfileModal: lazySheet(() => import('./CompleteProfileModal'), 'CompleteProfileModal'),
  ConfirmDiscard: lazySheet(() => import('@/modules/core/navigation/ConfirmDiscard'), 'ConfirmDiscard'),
};
