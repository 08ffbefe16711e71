import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {setupSteps} from './onboardingRoutes';

/** Shown in place of the main stack to a user without a store. */
export const SetupStack = lazyScreen(async () => {
  const [navigator, {useOnboardingStore}] = await Promise.all([
    import('./SetupNavigator'),
    import('./hooks/useOnboardingStore'),
    // One step follows the other without a pause, also when the connection is lost in between.
    Promise.allSettled(Object.values(setupSteps).map(({preload}) => preload())),
  ]);
  // It opens where the user stopped, and looks that up only once.
  await useOnboardingStore.persist.rehydrate();
  return navigator;
}, 'SetupNavigator');
