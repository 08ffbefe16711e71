import {useQuery} from '@tanstack/react-query';
import {useAfterLongAbsence} from '@/modules/core/navigation/useOnReturn';
import {useSession} from '@/modules/core/session/SessionContext';
import {getStoreInfo} from '@/modules/DigitalMenu/repositories/getStoreInfo';

export const storeInfoKey = (storeId: string) => ['STORE', storeId] as const;

/** The address of the store's menu, as the session has it until the back end has answered. */
export function useStoreInfo() {
  const {store} = useSession();
  const {data, isFetching, refetch} = useQuery({
    queryKey: storeInfoKey(store.id),
    queryFn: () => getStoreInfo(store.id),
    // The page before has just asked.
    staleTime: 10_000,
  });
  useAfterLongAbsence(refetch);

  const {id, urlName} = data ?? store;
  return {storeId: id, urlName: urlName || undefined, isFetching, refetch};
}
