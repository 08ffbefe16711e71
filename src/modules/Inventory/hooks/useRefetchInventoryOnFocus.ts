import {useFocusEffect} from '@react-navigation/native';
import {useQueryClient, type Query} from '@tanstack/react-query';
import {useCallback} from 'react';
import {useAfterLongAbsence} from '@/modules/core/navigation/useOnReturn';
import type {QueryFamily} from '@/modules/core/query/QueryFamily';

const FAMILIES: QueryFamily[] = ['get-products', 'get-products-summary'];

/** Categories change seldom, but an outage may have kept them away. */
const isOutdated = ({queryKey: [family], state}: Query) =>
  FAMILIES.includes(family) || (family === 'get-categories' && state.status === 'error');

/** Sales change the stock too, so the products are fetched again whenever they come into view. */
export function useRefetchInventoryOnFocus() {
  const queryClient = useQueryClient();

  const refetch = useCallback(() => {
    // What opening the screen has just asked for isn't asked again.
    void queryClient.invalidateQueries({predicate: isOutdated}, {cancelRefetch: false});
  }, [queryClient]);

  useFocusEffect(refetch);
  useAfterLongAbsence(refetch);
}
