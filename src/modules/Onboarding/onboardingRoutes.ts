/*
 * Names the set-up screens, loads them on demand and lines them up as routes. The names give the
 * type of the steps, the steps give the navigator's parameter types, and the route list pairs a
 * name with its component and the screen to go back to. CreateStore has no way back, so the chain
 * of arrows ends there.
 */
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import type {Route} from '@/modules/core/navigation/routes';

/** The steps to the first store, and the drawer that ends the first tasks in it. */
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
/**
 * Built from the values of RoutesNames, so a name added there becomes a step by itself unless it
 * is excluded here.
 */
type SetupStep = Exclude<(typeof RoutesNames)[keyof typeof RoutesNames], 'FeatureOnboardingCompletedDrawer'>;

/**
 * Undefined means that a screen takes no parameters. ErrorSuspendedAccount can be navigated to
 * with these types but is no step of the list below.
 */
export type SetupParamList = Record<SetupStep | 'ErrorSuspendedAccount', undefined>;

/**
 * The import sits inside a function, so a screen's module is not loaded along with the routes. The
 * text beside it repeats the name of the component.
 */
export const setupSteps = {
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

/** The steps of the set-up stack, in their order; `goBack` is where the header's arrow leads. */
export const onboardingRoutes: (Route & {name: keyof SetupParamList; goBack?: keyof SetupParamList})[] = [
  {name: 'CreateStore', component: setupSteps.CreateStore},
  {name: 'ChoiceMacrocategory', component: setupSteps.ChoiceMacrocategory, goBack: 'CreateStore'},
  {name: 'StoreTypeSelection', component: setupSteps.StoreTypeSelection, goBack: 'ChoiceMacrocategory'},
  {name: 'SocialProof', component: setupSteps.SocialProof, goBack: 'StoreTypeSelection'},
  {name: 'MilestoneSelection', component: setupSteps.MilestoneSelection, goBack: 'SocialProof'},
  {name: 'ActivateNotifications', component: setupSteps.ActivateNotifications, goBack: 'MilestoneSelection'},
  {name: 'Summary', component: setupSteps.Summary, goBack: 'ActivateNotifications'},
];
