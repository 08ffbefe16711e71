import {useEffect} from 'react';
import {HomeLoad} from '@/modules/HomeV2/homeRoutes';
import {AuthRoutes} from '../navigation/AuthRoutes';
import {navigationRef} from '../navigation/navigationRef';

type Load = () => Promise<unknown>;

/** In the order in which somebody who signs in comes to them. */
const createRoad = (loadSignedInRoot: Load): Load[] => [
  () => import('@/modules/Auth/screens/SignInPhone/SignInPhone'),
  () => import('@/modules/Auth/screens/OTPValidation/OTPValidation'),
  loadSignedInRoot,
  HomeLoad.preload,
];

let hasStarted = false;

async function loadAll(road: Load[]) {
  for (const load of road) await load().catch(() => {});
}

/** Loads what follows the sign-in while number and code are still being typed. */
export function useScreensAfterSignIn(loadSignedInRoot: Load) {
  useEffect(
    () =>
      navigationRef.addListener('state', () => {
        const isSigningIn = navigationRef.getCurrentRoute()?.name !== AuthRoutes.Welcome;
        if (__DEV__ || hasStarted || !isSigningIn) return;
        hasStarted = true;
        void loadAll(createRoad(loadSignedInRoot));
      }),
    [loadSignedInRoot],
  );
}
