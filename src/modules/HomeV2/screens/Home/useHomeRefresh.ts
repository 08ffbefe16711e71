import {useState} from 'react';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {usePermissionsRefresh} from '@/modules/Employees/hooks/usePermissionsRefresh';
import {useSDUIHome} from '@/modules/HomeV2/SDUIHomeContext';

/** Fetches layout and rights anew when the user pulls the page down. */
export function useHomeRefresh() {
  const {refetch, isFetching, failureCount} = useSDUIHome().SDUIHomeResponse;
  const {isConnected} = useInternetConnection();
  const {permissionsRefresh} = usePermissionsRefresh();
  const [isAskedFor, setIsAskedFor] = useState(false);

  const refetchByUser = async () => {
    if (!isConnected) return;
    setIsAskedFor(true);
    void permissionsRefresh();
    await refetch();
    setIsAskedFor(false);
  };

  // The tries after a failed one go on unseen.
  return {isRefetching: isAskedFor && isFetching && failureCount === 0, refetchByUser};
}
