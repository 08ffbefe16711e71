import type {apiBalanceRepository} from './apiBalanceRepository';

export const getBalanceDetailsWithPayments = (repository: typeof apiBalanceRepository) =>
  repository.getBalanceDetailsWithPayments;
