import {useRoute, type RouteProp} from '@react-navigation/native';

/** What the search field of the top bar holds for this screen. The field waits until nobody types any more. */
export function useGlobalSearch() {
  const {params} = useRoute<RouteProp<Record<string, {topbarSearch?: string} | undefined>>>();
  return {searchText: params?.topbarSearch ?? ''};
}
