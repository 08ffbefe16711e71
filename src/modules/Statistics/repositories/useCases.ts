/*
 * Picks single requests out of the repository that is passed in; only the tips are worked on
 * further, and their filter must also take the null that the request may give.
 */
import {filterAndSortTipsStats} from '@/modules/Statistics/utils/filterAndSortTipsStats';
import type {apiStatisticsRepository, StatsQueryParams} from './apiStatisticsRepository';

type Repository = typeof apiStatisticsRepository;

export const getSalesStats = (repository: Repository) => repository.getSalesStats;
export const getExpensesStats = (repository: Repository) => repository.getExpensesStats;
export const getEmployeesStats = (repository: Repository) => repository.getEmployeesStats;

export const getTipsStats = (repository: Repository) => async (params: StatsQueryParams) =>
  filterAndSortTipsStats(await repository.getTipsStats(params));
