import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';

/** What the Home tab tells of the store changes on other screens, so it is asked for anew when the user is back. */
export function useRefetchOnReturn(refetch: (options: {cancelRefetch: boolean}) => Promise<unknown>) {
  const wasAway = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (wasAway.current) void refetch({cancelRefetch: false});
      return () => {
        wasAway.current = true;
      };
    }, [refetch]),
  );
}
