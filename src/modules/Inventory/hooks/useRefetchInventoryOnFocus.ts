import {useFocusEffect} from '@react-navigation/native';
import {useQueryClient} from '@tanstack/react-query';
import {useCallback} from 'react';

const FAMILIES = ['get-products', 'get-products-summary'];

/** Sales change the stock too, so the products are fetched again whenever they come into view. */
export function useRefetchInventoryOnFocus() {
  const queryClient = useQueryClient();

  useFocusEffect(
    useCallback(() => {
      void queryClient.invalidateQueries(
        {predicate: ({queryKey}) => FAMILIES.includes(String(queryKey[0]))},
        // What opening the screen has just asked for isn't asked again.
        {cancelRefetch: false},
      );
    }, [queryClient]),
  );
}
