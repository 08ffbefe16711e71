import {useEffect, useRef, useState} from 'react';
import {getENV} from '@/modules/core/config/env';
import {CommonsApiProvider} from '@/modules/core/http/CommonsApiProvider';
import {getServiceHeaders} from '@/modules/core/http/getServiceHeaders';
import {useSession} from '@/modules/core/session/SessionContext';

const orchestrator = new CommonsApiProvider({baseURL: getENV().API_ORCHESTRATOR}, getServiceHeaders);

interface RewardsOptions {
  /** Counts only while the session has no store. */
  storeId?: string;
  transactionType?: string;
  /** Milliseconds between two requests. */
  interval?: number;
}

/** Asks for the store's points from the first `query()` on, until one fails or `abortTask()`. */
export function useGetRewardsPoints({storeId, transactionType = '', interval = 300_000}: RewardsOptions) {
  const {store} = useSession();
  const [storeRewardPoints, setStoreRewardPoints] = useState<unknown>();
  const request = useRef<AbortController>(undefined);
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);

  const abortTask = () => {
    clearTimeout(next.current);
    request.current?.abort();
  };

  const query = async () => {
    abortTask();
    const {signal} = (request.current = new AbortController());
    const path = `wallet-gamification/store/${store?.id || storeId}/points`;
    try {
      const {data} = await orchestrator.get(path, {params: {transactionType}, signal});
      setStoreRewardPoints(data);
      next.current = setTimeout(() => query().catch(() => {}), interval);
    } catch {
      throw new Error('Houston we have a problems here');
    }
  };

  useEffect(() => abortTask, []);

  return {storeRewardPoints, query, abortTask};
}
