import {createServiceHook} from '../services/createServiceHook';
import {getWalletTransactions} from '../services/getWalletTransactions';
import {createSummary} from './sampleAnswers';

export const useGetWalletTransactions = createServiceHook(
  ({session}, storeId: string = session.store.id) => getWalletTransactions(storeId),
  {mock: createSummary, mockGenerationDelay: 5000},
);
