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

const steps = {
  CreateStore: lazyScreen(() => import('./screens/CreateStore/CreateStore'), 'CreateStore'),
  ChoiceMacrocategory: lazyScreen(
    () => import('./screens/ChoiceMacrocategory/ChoiceMacrocategory'),
    'ChoiceMacrocategory',
  ),
  StoreTypeSelection: lazyScreen(() => import('./screens/StoreTypeSelection/StoreTypeSelection'), 'StoreTypeSelection'),
  SocialProof: lazyScreen(() => import('./screens/SocialProof/SocialProof'), 'SocialProof'),
  MilestoneSelection: lazyScreen(() => import('./screens/MilestoneSelection/MilestoneSelection'), 'MilestoneSelection'),
  ActivateNotifications: lazyScreen(
    () => import('./screens/ActivateNotifications/ActivateNotifications'),
    'ActivateNotifications',
  ),
  Summary: lazyScreen(() => import('./screens/Summary/Summary'), 'Summary'),
};

/** Shown in place of the main stack to a user without a store. */
export const SetupNavigator = lazyScreen(async () => {
  const [navigator, {useOnboardingStore}] = await Promise.all([
    import('./SetupNavigator'),
    import('./hooks/useOnboardingStore'),
    // One step follows the other without a pause, also when the connection is lost in between.
    Promise.allSettled(Object.values(steps).map(({preload}) => preload())),
  ]);
  // It opens where the user stopped, and looks that up only once.
  await useOnboardingStore.persist.rehydrate();
  return navigator;
}, 'SetupNavigator');

/** The steps of the set-up stack, in their order; `goBack` is where the header's arrow leads. */
export const onboardingRoutes: (Route & {name: keyof SetupParamList; goBack?: keyof SetupParamList})[] = [
  {name: 'CreateStore', component: steps.CreateStore},
  {name: 'ChoiceMacrocategory', component: steps.ChoiceMacrocategory, goBack: 'CreateStore'},
  {name: 'StoreTypeSelection', component: steps.StoreTypeSelection, goBack: 'ChoiceMacrocategory'},
  {name: 'SocialProof', component: steps.SocialProof, goBack: 'StoreTypeSelection'},
  {name: 'MilestoneSelection', component: steps.MilestoneSelection, goBack: 'SocialProof'},
  {name: 'ActivateNotifications', component: steps.ActivateNotifications, goBack: 'MilestoneSelection'},
  {name: 'Summary', component: steps.Summary, goBack: 'ActivateNotifications'},
];
