import {useQuery} from '@tanstack/react-query';
import {fetchOncePerStart} from '@/modules/core/query/queryClient';
import {useSession} from '@/modules/core/session/SessionContext';
import {useFirstTimeUses} from './useFirstTimeUses';

/** The hints that the user has seen by now, on other phones too; for what must not be asked twice. */
export function useLatestFirstTimes({enabled = true}: {enabled?: boolean} = {}) {
  const {user} = useSession();
  const {fetchFirstTimeUses} = useFirstTimeUses();

  return useQuery({
    queryKey: ['user-first-times', user.id],
    queryFn: async () => {
      const answer = await fetchFirstTimeUses({userId: user.id, forceFetch: true});
      if (!answer) throw new Error('The seen hints could not be fetched');
      return answer;
    },
    enabled,
    refetchOnMount: fetchOncePerStart,
    // An answer of the last run may ask somebody who has agreed since.
    meta: {persist: false},
  });
}
