/*
 * Reads debts and their balances from the back end. The balances are returned as they come, while
 * the two lists pass through toPage, which works out whether another page is worth asking for. The
 * infinite queries and loops that call them go on until nextPage is undefined.
 */
import type {ContactDebtsBalance, ContactDebtsGroup, ContactTransaction, DebtsBalance} from '@/modules/Contact/types';
import {coreApi} from '@/modules/core/http/apiClients';

const PAGE_SIZE = 20;

interface DebtsPage<Row> {
  /** Absent on the last page. */
  nextPage?: number;
  result: Row[];
}

/**
 * Only a full page points to another: 20 rows on page 0 give nextPage 1, 7 rows give undefined. If
 * the last page is exactly full, one more request brings an empty page and ends it.
 */
const toPage = <Row>(result: Row[], page: number): DebtsPage<Row> => ({
  nextPage: result.length === PAGE_SIZE ? page + 1 : undefined,
  result,
});

export interface GetContactsDebtsParams {
  storeId: string;
  /** "1" are debts of clients, "2" debts to suppliers. */
  transactionTypeIds: string[];
  /** Counted from 0. */
  page?: number;
  limit?: number;
  /** Finds the groups by the name of their contact. */
  contactName?: string;
}

export interface GetTransactionsByContactParams {
  storeId: string;
  contactId: string;
  /** Counted from 1. */
  page?: number;
  isPayment?: boolean;
}

export const apiDebtsRepository = {
  async getBalanceDebts(storeId: string) {
    const {data} = await coreApi.get<DebtsBalance>(`balance/${storeId}/debts`);
    return data;
  },

  async getBalanceDebtsByContact(storeId: string, contactId: string) {
    const {data} = await coreApi.get<Partial<ContactDebtsBalance>>(`balance/${storeId}/contacts/${contactId}/debts`);
    return data;
  },

  async getContactsDebts({
    storeId,
    transactionTypeIds,
    page = 0,
    limit = PAGE_SIZE,
    contactName,
  }: GetContactsDebtsParams) {
    // An undefined or empty contactName is left out of the body altogether.
    const {data} = await coreApi.post<ContactDebtsGroup[] | null>(
      'transactions/transactions-debts-by-store-group-by-contacts',
      {storeId, transactionTypeIds, page, limit, ...(contactName && {contactName})},
    );
    // A null answer counts as an empty page, which is also the last.
    return toPage(data || [], page);
  },

  // No page size is sent here, so finding the end relies on the back end's own pages holding 20
  // rows.
  async getTransactionsByContact({storeId, page = 1, contactId, isPayment}: GetTransactionsByContactParams) {
    const {data} = await coreApi.get<ContactTransaction[]>(
      `/transactions/stores/${storeId}/${isPayment ? 'payments' : 'debts'}`,
      {params: {page, contactId: [contactId]}},
    );
    return toPage(data, page);
  },
};

export type DebtsRepository = typeof apiDebtsRepository;
