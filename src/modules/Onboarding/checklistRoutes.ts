import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {lazySheet} from '@/modules/core/navigation/lazySheet';
import type {FeatureRoutes} from '@/modules/core/navigation/routes';
import type {TaskMetadata, TaskType} from './types';

export type ChecklistParamList = {
  ErrorSuspendedAccount: undefined;
  TaskFlowModal: undefined;
  FeatureOnboardingCompletedDrawer: {taskType: TaskType; metadata?: TaskMetadata};
};

/** The end of the way for a suspended user, in the set-up as in the main stack. */
export const REGISTER_SUSPENDED_ROUTE = {
  name: 'ErrorSuspendedAccount',
  component: lazyScreen(() => import('./screens/ErrorSuspendedAccount'), 'ErrorSuspendedAccount'),
  options: {headerShown: false},
} as const;

/** What the main stack shows of the start: the checklist of a new user, and the end of a suspended one. */
export const checklistRoutes: FeatureRoutes<ChecklistParamList> = {
  ErrorSuspendedAccount: REGISTER_SUSPENDED_ROUTE,
  TaskFlowModal: lazySheet(() => import('./screens/TaskFlow/TaskFlowModal'), 'TaskFlowModal'),
  FeatureOnboardingCompletedDrawer: lazySheet(
    () => import('./screens/FeatureOnboardingCompletedDrawer/FeatureOnboardingCompletedDrawer'),
    'FeatureOnboardingCompletedDrawer',
  ),
};
