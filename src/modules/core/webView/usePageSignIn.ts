import {useFocusEffect} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import {useCallback} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {setupCookiesForWebview} from './setupCookiesForWebview';

const FIVE_MINUTES = 5 * 60 * 1000;

/** Keeps the user signed in on a page that may stay open all day. Returns whether the page can load. */
export function usePageSignIn(url: string) {
  const {user} = useSession();

  const {isFetched, refetch} = useQuery({
    queryKey: ['TABLES_TOKEN', user.id],
    queryFn: async () => {
      await setupCookiesForWebview(url);
      // What a query returns can be read by others and kept; the token is neither's business.
      return 'done';
    },
    meta: {persist: false},
    networkMode: 'always',
    gcTime: FIVE_MINUTES,
    refetchInterval: FIVE_MINUTES,
    refetchOnWindowFocus: 'always',
  });

  useFocusEffect(
    useCallback(() => {
      refetch({cancelRefetch: false});
    }, [refetch]),
  );

  return isFetched;
}
