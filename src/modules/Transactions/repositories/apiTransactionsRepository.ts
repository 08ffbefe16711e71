import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import {coreApi, orchestrator} from '@/modules/core/http/apiClients';
import {TransactionOrigin} from '@/modules/Transactions/transactionEnumerations';
import type {
  Transaction,
  TransactionDetailResponse,
  TransactionDiscount,
  TransactionFields,
} from '@/modules/Transactions/types';
import {isOutOfReach} from '@/modules/Transactions/utils/isOutOfReach';
import {toMilliseconds, type Instant} from '@/modules/Transactions/utils/toMilliseconds';
import {balanceDtoToBalance, type BalanceDto} from './balanceDtoToBalance';
import {
  readDetail,
  transactionDtoToTransaction,
  type TransactionDetailDto,
  type TransactionDto,
} from './transactionDtoToTransaction';
import {
  transactionProductsToTransactionProductsDto,
  transactionToSaveTransactionDto,
  transactionVariantsToTransactionVariantsDto,
  type TransactionChanges,
} from './transactionToSaveTransactionDto';

const TRANSACTION_PATH = '/transactions';
const GET_TRANSACTIONS_PATH = '/transactions/stores';
const GET_BALANCE_PATH = '/balance';
const GET_DETAIL_MOVEMENTS_WITH_PRODUCTS = 'transaction/generate-profits-balance';

const PAGE_SIZE = 20;

export interface NewTransaction {
  transaction: TransactionFields & {userId: string; storeId: string};
  products: SelectedProduct[];
  variants?: SelectedVariant[];
  discounts?: TransactionDiscount[];
}

export interface TransactionUpdate {
  transaction: TransactionChanges;
  transactionId: string;
  /** What the changes replace, in the back end's words. */
  was?: object;
}

interface DateRange {
  startDate: Instant;
  endDate: Instant;
}

/** What a list of transactions and its balance are narrowed to. */
export interface TransactionFilters extends DateRange {
  storeId: string;
  transactionTypeId?: number;
  transactionStatusId?: number[];
  contactId?: string[];
  userId?: string[];
  paymentTypeId?: (number | string)[];
  search?: string;
}

export interface TransactionsPage {
  /** Absent on the last page. */
  nextPage?: number;
  result: Transaction[];
}

export interface BalanceDetailsParams extends DateRange {
  storeId: string;
  userId?: string[];
  userType?: number;
}

/** The sales or the expenses of a range, by how they were paid. */
export interface BalanceDetailTotals {
  amount: number;
  cashAmount: number;
  noCashAmount: number;
  transactionsCount: number;
  amountPayments: number;
  cashAmountPayments: number;
  noCashAmountPayments: number;
  paymentsCount: number;
}

export interface BalanceDetails {
  sales: BalanceDetailTotals;
  expenses: BalanceDetailTotals;
}

interface ReceiptParams {
  transactionId: string;
  timezone?: string;
  locale?: string;
  fileType: 'pdf' | 'jpg';
}

const toQuery = <Params extends DateRange>(params: Params) => ({
  ...params,
  startDate: toMilliseconds(params.startDate),
  endDate: toMilliseconds(params.endDate),
});

export const apiTransactionsRepository = {
  /** Gives the new id. */
  async createTransaction({transaction, products, variants, discounts}: NewTransaction, key: string) {
    const body = {
      transaction: {
        ...transaction,
        date: toMilliseconds(transaction.date),
        originId: TransactionOrigin.APP,
        isOffline: false,
      },
      products: transactionProductsToTransactionProductsDto(products),
      variants: transactionVariantsToTransactionVariantsDto(variants),
      discounts,
    };
    const {data} = await coreApi.post<{id?: string} | undefined>(TRANSACTION_PATH, body, {key});
    return data?.id;
  },

  async getTransactionDetail({transactionId}: {transactionId: string}): Promise<TransactionDetailResponse> {
    const {data} = await coreApi.get<TransactionDetailDto>(`${TRANSACTION_PATH}/${transactionId}`);
    return readDetail(data);
  },

  async updateTransaction({transaction, transactionId, was}: TransactionUpdate, key: string) {
    const body = {...transactionToSaveTransactionDto(transaction), was};
    await coreApi.patch(`${TRANSACTION_PATH}/${transactionId}`, body, {key});
  },

  /** With what was `paid` of it when the user was asked, so that no payment goes unseen. */
  async deleteTransaction(transactionId: string, key: string, paid?: number) {
    const query = paid === undefined ? '' : `?paid=${paid}`;
    await coreApi.delete(`${TRANSACTION_PATH}/${transactionId}${query}`, undefined, {key});
  },

  async getPaginatedTransactions(request: TransactionFilters & {page?: number}): Promise<TransactionsPage> {
    const {storeId, page = 1, ...filters} = request;
    const params = {...toQuery(filters), page};
    if (isOutOfReach(params.startDate)) return {result: []};

    const {data} = await coreApi.get<TransactionDto[]>(`${GET_TRANSACTIONS_PATH}/${storeId}`, {params});
    return {
      nextPage: data.length === PAGE_SIZE ? page + 1 : undefined,
      result: data.map(transactionDtoToTransaction),
    };
  },

  async getBalance({storeId, ...filters}: TransactionFilters) {
    const {data} = await coreApi.get<BalanceDto | null>(`${GET_BALANCE_PATH}/${storeId}`, {params: toQuery(filters)});
    return balanceDtoToBalance(data);
  },

  async getBalanceDetails({storeId, userId, userType, startDate, endDate}: BalanceDetailsParams) {
    const params = toQuery({userId, userType, startDate, endDate});
    const {data} = await coreApi.get<BalanceDetails>(`${GET_BALANCE_PATH}/${storeId}/details`, {params});
    return data;
  },

  /** What was earned on the products sold in a range. */
  async getDetailMovementsWithProducts(range: object) {
    const {data} = await orchestrator.post<{stockCount: number; stockSales: number; stockGains: number}>(
      GET_DETAIL_MOVEMENTS_WITH_PRODUCTS,
      range,
    );
    return data;
  },

  async getTransactionReceipt({transactionId, ...receipt}: ReceiptParams) {
    const {data} = await coreApi.post<{filePath: string}>(`v1/transactions/${transactionId}/receipt`, receipt);
    return data;
  },
};

export type TransactionsRepository = typeof apiTransactionsRepository;
