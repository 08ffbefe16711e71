import type {apiPaymentMethodRepository} from './apiPaymentMethodRepository';
import type {apiPosTransactionRepository} from './apiPosTransactionRepository';
import type {TransactionsRepository} from './apiTransactionsRepository';

type PosTransactionRepository = typeof apiPosTransactionRepository;

export const getPaymentMethods = (repository: typeof apiPaymentMethodRepository) => repository.getPaymentMethods;

export const createTransaction = (repository: TransactionsRepository) => repository.createTransaction;
export const updateTransaction = (repository: TransactionsRepository) => repository.updateTransaction;
export const deleteTransaction = (repository: TransactionsRepository) => repository.deleteTransaction;
export const getTransactionDetail = (repository: TransactionsRepository) => repository.getTransactionDetail;
export const getPaginatedTransactions = (repository: TransactionsRepository) => repository.getPaginatedTransactions;
export const getBalance = (repository: TransactionsRepository) => repository.getBalance;
export const getBalanceDetails = (repository: TransactionsRepository) => repository.getBalanceDetails;
export const getDetailMovementsWithProducts = (repository: TransactionsRepository) =>
  repository.getDetailMovementsWithProducts;
export const getTransactionReceipt = (repository: TransactionsRepository) => repository.getTransactionReceipt;

export const deletePosTransaction = (repository: PosTransactionRepository) => repository.deletePosTransaction;
export const writePosTransaction = (repository: PosTransactionRepository) => repository.writePosTransaction;
