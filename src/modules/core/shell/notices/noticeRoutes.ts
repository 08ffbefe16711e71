import {ConfirmDiscard} from '@/modules/core/navigation/ConfirmDiscard';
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
  // Over a dead line or after an update, a form could no longer fetch it.
  ConfirmDiscard: {component: ConfirmDiscard, isSheet: true},
};
