import type {ParseKeys} from 'i18next';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';
import type {Store} from '@/modules/core/stores/Store';
import type {TaskMetadata, TaskType} from './types';

type MenuParams = {storeUrl: string; storeUrlName?: string; storeId?: string};

export type StoreParamList = {
  EditStore: {storeId: string; type?: string};
  NewStore: undefined;
  DeleteStore: {store: Store};
  StoreSelectModal: undefined;
  ErrorSuspendedAccount: undefined;

  /** `headerTranslation` is the text key of the title: the same page is called menu or catalogue. */
  MenuConfig: {headerTranslation?: ParseKeys} | undefined;
  MenuLink: MenuParams;
  MenuQR: MenuParams;
  MenuSchedules: undefined;

  TaskFlowModal: undefined;
  FeatureOnboardingCompletedDrawer: {taskType: TaskType; metadata?: TaskMetadata};
};

/** Stores, their digital menu, and the checklist of a new user. */
export const storeRoutes: FeatureRoutes<StoreParamList> = {
  EditStore: {
    component: placeholderScreen('EditStore'),
    options: ({route}) =>
      titled(route.params.type === 'Personal' ? 'stores.editStore.personalStore' : 'stores.editStore.title'),
  },
  NewStore: {component: placeholderScreen('NewStore'), options: titled('stores.createStoreScreen.title')},
  DeleteStore: {component: placeholderScreen('DeleteStore'), isSheet: true},
  StoreSelectModal: {component: placeholderScreen('StoreSelectModal'), isSheet: true},
  ErrorSuspendedAccount: {
    component: lazyScreen(() => import('./screens/ErrorSuspendedAccount'), 'ErrorSuspendedAccount'),
    options: {headerShown: false},
  },

  MenuConfig: {
    component: placeholderScreen('MenuConfig'),
    options: ({route}) => titled(route.params?.headerTranslation ?? 'digitalMenu.digitalMenu'),
  },
  MenuLink: {component: placeholderScreen('MenuLink'), options: titled('digitalMenu.sections.menuUrl')},
  MenuQR: {component: placeholderScreen('MenuQR'), options: titled('digitalMenu.sections.shareQR')},
  MenuSchedules: {component: placeholderScreen('MenuSchedules'), options: titled('digitalMenu.sections.schedules')},

  TaskFlowModal: {component: placeholderScreen('TaskFlowModal'), isSheet: true},
  FeatureOnboardingCompletedDrawer: {
    component: placeholderScreen('FeatureOnboardingCompletedDrawer'),
    isSheet: true,
  },
};
