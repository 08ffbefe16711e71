import {findFocusedRoute, getStateFromPath} from '@react-navigation/native';
import {AuthRoutes} from '@/modules/core/navigation/AuthRoutes';

/**
 * The screens that the path of a link opens. Anybody can write a link, so what stands behind its question mark reaches
 * no screen: it could open any other there, or put words into one. Only the campaign passes.
 */
export const readLink: typeof getStateFromPath = (path, config) => {
  const campaign = /[?&](campaignId=[^&#]*)/.exec(path)?.[1];
  const address = path.replace(/\?.*/s, '');
  try {
    const state = getStateFromPath(campaign ? `${address}?${campaign}` : address, config);
    const route = state && findFocusedRoute(state);
    // A browser would put it into the address bar, and follow the link anew on each way back.
    if (route) Object.assign(route, {path: undefined});
    return state;
  } catch {
    // A percent sign that stands for nothing.
    return undefined;
  }
};

/**
 * What the address of a browser opens by itself: the first screen with its banner. All else waits until the tabs are
 * shown, or there would be no step that leads back to them.
 */
export const readAddress: typeof getStateFromPath = (path, config) => {
  const state = readLink(path, config);
  return state?.routes.at(-1)?.name === AuthRoutes.Welcome ? state : undefined;
};
