import {useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {storeSchedulesRepository} from '@/modules/DigitalMenu/repositories/storeSchedulesRepository';

export const schedulesKey = (storeId: string) => ['STORE-SCHEDULES', storeId] as const;

export function useStoreSchedules() {
  const {id} = useSession().store;
  return useQuery({queryKey: schedulesKey(id), queryFn: () => storeSchedulesRepository.getStoreSchedules(id)});
}
