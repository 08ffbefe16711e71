import {ApiOrchestratorProvider} from './apiProviders';
import type {WalletSummary} from './types';

/** What the card terminal has earned and the store has yet to receive. */
export async function getWalletTransactions(storeId: string) {
  const path = `wallet/transaction-by-store-id/${encodeURIComponent(storeId)}`;
  const {data} = await ApiOrchestratorProvider.getInstance().get<{payload: WalletSummary}>(path);
  return data.payload;
}
