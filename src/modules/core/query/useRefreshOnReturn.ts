import {useNavigationState, useRoute} from '@react-navigation/native';
import {useQueryClient} from '@tanstack/react-query';
import {useWhenShownAgain} from '@/modules/core/navigation/useOnReturn';
import {refreshFamilies} from './staleFamilies';

/**
 * Other phones of the shop record sales too, so what a tab shows is asked for again when the user comes back from
 * another tab. From a page above it the user returns to a row, which had better stay where it is.
 */
export function useRefreshOnReturn(families: string[]) {
  const queryClient = useQueryClient();
  const {key} = useRoute();
  const isOpenTab = useNavigationState(({routes, index}) => routes[index]?.key === key);

  useWhenShownAgain(isOpenTab, () => refreshFamilies(families, queryClient));
}
