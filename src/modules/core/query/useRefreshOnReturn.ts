import {useNavigationState, useRoute} from '@react-navigation/native';
import {useQueryClient} from '@tanstack/react-query';
import {useAfterLongAbsence, useWhenShownAgain} from '@/modules/core/navigation/useOnReturn';
import type {QueryFamily} from './QueryFamily';
import {refreshFamilies} from './staleFamilies';

/**
 * Other phones of the shop record sales too, so what a screen shows is asked for again when the user comes back from
 * another tab, or to the app after a while. From a page above it the user returns to a row, which had better stay where
 * it is.
 */
export function useRefreshOnReturn(families: readonly QueryFamily[]) {
  const queryClient = useQueryClient();
  const {key} = useRoute();
  const isOtherTabOpen = useNavigationState(({type, routes, index}) => type === 'tab' && routes[index]?.key !== key);

  // What a saved form has just asked for isn't asked again.
  const refresh = () => refreshFamilies(families, queryClient, {cancelRefetch: false});
  useWhenShownAgain(!isOtherTabOpen, refresh);
  useAfterLongAbsence(refresh);
}
