import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import {useDateRangePicker} from '@/modules/Movements/stores/dateRangePickerStore';
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import type {MovementsFilter} from '@/modules/Movements/types';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';

const toIds = (filter: MovementsFilter[]) => filter.map(({id}) => id);

/** An empty list narrows nothing. */
export interface TransactionsQueryParams {
  /** First and last instant in epoch milliseconds, once a range is chosen. */
  startDate?: number;
  endDate?: number;
  contactId: string[];
  transactionStatusId: number[];
  userId: string[];
  paymentTypeId: string[];
}

/** What the lists and totals of the chosen days are asked for. */
export function useGetTransactionsQueryParams(): TransactionsQueryParams {
  const {user, userType} = useSession();
  const {selectedDate} = useDateRangePicker((state) => ({selectedDate: state.selectedDate}));
  const {clientsFilter, providersFilter, employeesFilter, paymentsFilter} = useMovementsFiltersStore();

  return {
    startDate: selectedDate?.startDateTp,
    endDate: selectedDate?.endDateTp,
    contactId: toIds([...clientsFilter, ...providersFilter]),
    transactionStatusId: [TransactionStatus.PAID],
    userId: userType === ROLE.EMPLOYEE_LIMITED ? [user.id] : toIds(employeesFilter),
    paymentTypeId: toIds(paymentsFilter),
  };
}
