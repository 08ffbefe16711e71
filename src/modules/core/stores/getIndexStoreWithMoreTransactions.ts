import {getTotalTransactionsByStore} from './getTotalTransactionsByStore';

/** The id of the busiest of the stores; null when that can't be told. */
export async function getIndexStoreWithMoreTransactions(stores: {id: string}[], userId: string) {
  const totals = await getTotalTransactionsByStore(userId);
  return totals.find(({store_id}) => stores.some(({id}) => id === store_id))?.store_id ?? null;
}
