import {navigationRef} from '@/modules/core/navigation/navigationRef';

let link: string | undefined;

const isMainStackShown = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routeNames.includes('WelcomeTabs');

/** Keeps the last link that arrived before its screens were there: nobody was signed in, or had a store. */
export const waitingLink = {
  keep(arrived: string) {
    if (!isMainStackShown()) link = arrived;
  },
  take() {
    const taken = link;
    link = undefined;
    return taken;
  },
};
