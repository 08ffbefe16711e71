import type {apiBalanceRepository} from './apiBalanceRepository';

type BalanceRepository = typeof apiBalanceRepository;

export const getBalanceDetailsWithPayments =
  (repository: BalanceRepository) => (params: Parameters<BalanceRepository['getBalanceDetailsWithPayments']>[0]) =>
    repository.getBalanceDetailsWithPayments(params);
