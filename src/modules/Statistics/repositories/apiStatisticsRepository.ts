import {coreApi} from '@/modules/core/http/apiClients';
import type {DateRangeEnum, EmployeesStats, ExpensesStats, SalesStats, TipsStat} from '@/modules/Statistics/types';

export interface StatsQueryParams {
  /** First and last instant of the range, as ISO texts. */
  startDate: string;
  endDate: string;
  timeUnit: DateRangeEnum;
  /** Where its days begin and end. */
  timezone: string;
  storeId: string;
}

export interface StatsRequest extends StatsQueryParams {
  /** The parts wanted of the answer, with commas between them. */
  dataTypes: string;
}

async function getStats<Stats>(subject: string, {storeId, ...params}: StatsRequest) {
  const {data} = await coreApi.get<Stats>(`/stats/${subject}/${storeId}`, {params});
  return data;
}

export const apiStatisticsRepository = {
  getSalesStats: (request: StatsRequest) => getStats<SalesStats>('sales', request),
  getExpensesStats: (request: StatsRequest) => getStats<ExpensesStats>('expenses', request),
  getEmployeesStats: (request: StatsRequest) => getStats<EmployeesStats>('employees', request),

  async getTipsStats({storeId, startDate, endDate, timezone}: StatsQueryParams) {
    const params = {startDate, endDate, timezone};
    const {data} = await coreApi.get<TipsStat[] | null>(`/transaction-tips/tips-categorized/${storeId}`, {params});
    return data;
  },
};
