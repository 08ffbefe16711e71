import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {findLinkAction} from './findLinkAction';
import {generalRoutes} from './generalRoutes';
import {readLink} from './readLink';

/** Opens one of the app's own links while it runs, as the navigation container does on phones. */
export function openLink(link: string) {
  const {prefixes, config} = generalRoutes;
  const prefix = prefixes.find((known) => link.startsWith(known));
  const rootState = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!prefix || !rootState) return;

  const state = readLink(link.slice(prefix.length), config);
  const isMounted = ({name}: {name: string}) => (rootState.routeNames as string[]).includes(name);
  if (!state?.routes.every(isMounted)) return;

  const action = findLinkAction(state, config);
  if (action) navigationRef.dispatch(action);
  else navigationRef.resetRoot(state);
}
