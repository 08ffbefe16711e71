import type {QueryClient, QueryKey} from '@tanstack/react-query';
import {isRefused} from '@/modules/core/http/readStatus';
import {connectivity} from '@/platform/connectivity';
import {inTime} from '@/platform/shared/inTime';
import {isAccountGone} from './isAccountGone';

/** Over a weak line the shop opens with what it saw last; without one there is nothing to wait for. */
const getPatience = () => (connectivity.isConnected() ? 4000 : 300);

interface Question<Answer> {
  queryKey: QueryKey;
  queryFn: () => Promise<Answer>;
  /** Whether an earlier answer can stand in for a new one. */
  isUsable?: (known: Answer) => Promise<boolean>;
}

/** Asks the back end, and takes its last answer while it can't be reached. */
export async function askOrRecall<Answer>(queryClient: QueryClient, {queryKey, queryFn, isUsable}: Question<Answer>) {
  const asking = queryClient.fetchQuery({
    queryKey,
    queryFn,
    networkMode: 'always',
    // Nobody should wait on the launch screen for a second try, which the user can ask for.
    retry: false,
    // The next start needs the answer, however long ago this one was.
    gcTime: Infinity,
  });

  const recall = async (error: unknown) => {
    const known = queryClient.getQueryData<Answer>(queryKey);
    const isOutage = !isRefused(error) && !isAccountGone(error);
    if (isOutage && known !== undefined && (!isUsable || (await isUsable(known)))) return known;
    throw error;
  };

  return inTime(asking, getPatience())
    .catch(recall)
    .catch(() => asking.catch(recall));
}
