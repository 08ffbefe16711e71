import {useState} from 'react';

/** Tells a refresh that the user has asked for from those that come by themselves. */
export function useRefreshAlertsByUser(refetch: () => Promise<unknown>) {
  const [isRefetchingByUser, setIsRefetchingByUser] = useState(false);

  const refetchByUser = async () => {
    setIsRefetchingByUser(true);
    await refetch().catch(() => {});
    setIsRefetchingByUser(false);
  };

  return {isRefetchingByUser, refetchByUser};
}
