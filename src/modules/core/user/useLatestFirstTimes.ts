import {useQuery} from '@tanstack/react-query';
import {fetchOncePerStart} from '@/modules/core/query/queryClient';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {useFirstTimeUses} from './useFirstTimeUses';

/** The hints that the user has seen by now, on other phones too; for what people in Colombia must not be asked twice. */
export function useLatestFirstTimes() {
  const {user} = useStartingSession();
  const {fetchFirstTimeUses} = useFirstTimeUses();

  return useQuery({
    queryKey: ['user-first-times', user?.id],
    queryFn: async () => {
      const answer = await fetchFirstTimeUses({userId: user?.id, forceFetch: true});
      if (!answer) throw new Error('The seen hints could not be fetched');
      return answer;
    },
    enabled: user?.country_id === COUNTRIES.COLOMBIA,
    refetchOnMount: fetchOncePerStart,
    // An answer of the last run may ask somebody who has agreed since.
    meta: {persist: false},
  });
}
