import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import type {Route} from '@/modules/core/navigation/routes';

export const RoutesNames = {
  createStore: 'CreateStore',
  choiceMacrocategory: 'ChoiceMacrocategory',
  storeTypeSelection: 'StoreTypeSelection',
  socialProof: 'SocialProof',
  milestoneSelection: 'MilestoneSelection',
  activateNotifications: 'ActivateNotifications',
  summary: 'Summary',
  featureOnboardingCompletedDrawer: 'FeatureOnboardingCompletedDrawer',
} as const;

export type SetupParamList = {
  ErrorSuspendedAccount: undefined;
  CreateStore: undefined;
  ChoiceMacrocategory: undefined;
  StoreTypeSelection: undefined;
  SocialProof: undefined;
  MilestoneSelection: undefined;
  ActivateNotifications: undefined;
  Summary: undefined;
};

const CreateStore = lazyScreen(() => import('./screens/CreateStore/CreateStore'), 'CreateStore');

/** Shown in place of the main stack to a user without a store. */
export const SetupNavigator = lazyScreen(async () => {
  const [navigator, {useOnboardingStore}] = await Promise.all([
    import('./SetupNavigator'),
    import('./hooks/useOnboardingStore'),
    CreateStore.preload(),
  ]);
  // It opens where the user stopped, and looks that up only once.
  await useOnboardingStore.persist.rehydrate();
  return navigator;
}, 'SetupNavigator');

/** The steps of the set-up stack, in their order; `goBack` is where the header's arrow leads. */
export const onboardingRoutes: (Route & {name: keyof SetupParamList; goBack?: keyof SetupParamList})[] = [
  {name: 'CreateStore', component: CreateStore},
  {
    name: 'ChoiceMacrocategory',
    component: lazyScreen(() => import('./screens/ChoiceMacrocategory/ChoiceMacrocategory'), 'ChoiceMacrocategory'),
    goBack: 'CreateStore',
  },
  {
    name: 'StoreTypeSelection',
    component: lazyScreen(() => import('./screens/StoreTypeSelection/StoreTypeSelection'), 'StoreTypeSelection'),
    goBack: 'ChoiceMacrocategory',
  },
  {
    name: 'SocialProof',
    component: lazyScreen(() => import('./screens/SocialProof/SocialProof'), 'SocialProof'),
    goBack: 'StoreTypeSelection',
  },
  {
    name: 'MilestoneSelection',
    component: lazyScreen(() => import('./screens/MilestoneSelection/MilestoneSelection'), 'MilestoneSelection'),
    goBack: 'SocialProof',
  },
  {
    name: 'ActivateNotifications',
    component: lazyScreen(
      () => import('./screens/ActivateNotifications/ActivateNotifications'),
      'ActivateNotifications',
    ),
    goBack: 'MilestoneSelection',
  },
  {
    name: 'Summary',
    component: lazyScreen(() => import('./screens/Summary/Summary'), 'Summary'),
    goBack: 'ActivateNotifications',
  },
];
