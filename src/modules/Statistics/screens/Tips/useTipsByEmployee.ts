import {useStoreEmployees} from '@/modules/Employees/hooks/useStoreEmployees';
import {shareTips} from './shareTips';

/** What each employee of the store is to receive of an amount. */
export function useTipsByEmployee(amount: number) {
  const {data, dataUpdatedAt, isError, isFetching, refetch} = useStoreEmployees({queryParams: {onlyEmployees: true}});
  // The list is empty until the first answer.
  const isUnknown = dataUpdatedAt === 0;

  return {
    employees: shareTips(amount, data),
    isLoading: isUnknown && isFetching,
    isError: isUnknown && isError,
    refetch,
  };
}
