import type {apiPaymentMethodRepository} from './apiPaymentMethodRepository';
import type {
  BalanceDetailsParams,
  NewTransaction,
  TransactionFilters,
  TransactionsRepository,
  TransactionUpdate,
} from './apiTransactionsRepository';

export const getPaymentMethods =
  (repository: typeof apiPaymentMethodRepository) => (countryId: number, locale: string) =>
    repository.getPaymentMethods(countryId, locale);

export const createTransaction =
  (repository: TransactionsRepository) => (transaction: NewTransaction, submitKey: string) =>
    repository.createTransaction(transaction, submitKey);

export const updateTransaction = (repository: TransactionsRepository) => (update: TransactionUpdate) =>
  repository.updateTransaction(update);

export const deleteTransaction = (repository: TransactionsRepository) => (transactionId: string) =>
  repository.deleteTransaction(transactionId);

export const getTransactionDetail = (repository: TransactionsRepository) => (params: {transactionId: string}) =>
  repository.getTransactionDetail(params);

export const getPaginatedTransactions =
  (repository: TransactionsRepository) => (params: TransactionFilters & {page?: number}) =>
    repository.getPaginatedTransactions(params);

export const getBalance = (repository: TransactionsRepository) => (params: TransactionFilters) =>
  repository.getBalance(params);

export const getBalanceDetails = (repository: TransactionsRepository) => (params: BalanceDetailsParams) =>
  repository.getBalanceDetails(params);

export const getDetailMovementsWithProducts = (repository: TransactionsRepository) => (range: object) =>
  repository.getDetailMovementsWithProducts(range);
