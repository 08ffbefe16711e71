import type {InvalidateOptions, Query, QueryClient} from '@tanstack/react-query';
import type {QueryFamily} from './QueryFamily';

const movements: QueryFamily[] = ['get-incomes', 'get-expenses', 'balance'];
const debts: QueryFamily[] = ['balance-debts', 'balance-debts-by-contact', 'debts-group-by-contact', 'debts-search'];
const ofContact: QueryFamily[] = ['debts-by-contact', 'payments-by-contact'];

/** The query families, by the first part of their keys, that each write makes stale. */
const staleFamilies = {
  nothing: [],
  createSale: ['get-incomes', 'balance'],
  createExpense: ['get-expenses', 'balance'],
  createDebt: [...movements, ...debts],
  // Another phone may have made a debt of it meanwhile, and recorded payments.
  updateTransaction: [...movements, 'get-transaction-detail', 'get-transaction-payment'],
  updateDebt: [...movements, ...debts, ...ofContact, 'get-transaction-detail', 'get-transaction-payment'],
  deleteTransaction: [...movements, ...debts, ...ofContact],
  changePayments: [...movements, ...debts, ...ofContact, 'get-transaction-detail', 'get-transaction-payment'],
  changeStores: ['get-stores'],
  changeOpeningHours: ['STORE-SCHEDULES'],
  changeUser: ['userProfile'],
  seeNotice: ['user-first-times'],
  changeProducts: ['get-products', 'get-product', 'get-products-summary', 'FIND_PRODUCT_SKU', 'validate-product-name'],
  deleteProduct: ['get-products', 'get-products-summary', 'FIND_PRODUCT_SKU', 'validate-product-name'],
  changeCategories: ['get-categories'],
  changeAttributes: ['get-variants-by-store'],
  changeContacts: ['clients', 'providers', 'contacts', 'debts-group-by-contact', 'debts-search'],
  changeEmployees: ['employees'],
} satisfies Record<string, QueryFamily[]>;

export type StaleAfter = keyof typeof staleFamilies;

const inFamilies = (families: readonly QueryFamily[]) => ({
  predicate: ({queryKey: [family]}: Query) => families.includes(family),
});

/** Fetches again what is in view; the rest follows when it is opened. Nobody has to wait for it. */
export const refreshFamilies = (
  families: readonly QueryFamily[],
  queryClient: QueryClient,
  options?: InvalidateOptions,
) => void queryClient.invalidateQueries(inFamilies(families), options);

/** Finds the queries that a write makes stale. */
export const staleAfter = (write: StaleAfter) => inFamilies(staleFamilies[write]);

function isEmptyList({queryKey: [family], state}: Query) {
  // It isn't shown as a list: forms wait for it, and would lose what was typed.
  if (family === 'get-transaction-payment') return false;
  const data = state.data as unknown[] | {pages?: {result?: unknown[]}[]} | undefined;
  if (Array.isArray(data)) return data.length === 0;
  return data?.pages?.every(({result}) => result?.length === 0) ?? false;
}

export function refreshAfter(write: StaleAfter, queryClient: QueryClient) {
  const lists = queryClient.getQueryCache().findAll(staleAfter(write));
  // Over a slow line a list would go on saying that there is nothing, and what was just saved be typed again.
  lists.filter(isEmptyList).forEach((list) => list.reset());
  refreshFamilies(staleFamilies[write], queryClient);
}
