import {useFocusEffect} from '@react-navigation/native';
import {useQueryClient, type Query} from '@tanstack/react-query';
import {useCallback} from 'react';

const FAMILIES = ['get-products', 'get-products-summary'];

/** Categories change seldom, but an outage may have kept them away. */
const isOutdated = ({queryKey: [family], state}: Query) =>
  FAMILIES.includes(String(family)) || (family === 'get-categories' && state.status === 'error');

/** Sales change the stock too, so the products are fetched again whenever they come into view. */
export function useRefetchInventoryOnFocus() {
  const queryClient = useQueryClient();

  useFocusEffect(
    useCallback(() => {
      void queryClient.invalidateQueries(
        {predicate: isOutdated},
        // What opening the screen has just asked for isn't asked again.
        {cancelRefetch: false},
      );
    }, [queryClient]),
  );
}
