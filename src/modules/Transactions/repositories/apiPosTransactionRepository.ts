import {orchestrator} from '@/modules/core/http/apiClients';
import type {PosTransactionData} from '@/modules/Transactions/types';

export interface DeletePosTransactionRequest {
  userId: string;
  /** The number of the card terminal. */
  terminalId: string;
  storeId: string;
  transactionId: string;
}

const deletePosTransactionRequestToDto = (request: DeletePosTransactionRequest) => ({
  user_id: request.userId,
  terminal_id: request.terminalId,
  store_id: request.storeId,
  transaction_id: request.transactionId,
});

/** Charges that wait on the card terminal. */
export const apiPosTransactionRepository = {
  async deletePosTransaction(request: DeletePosTransactionRequest, key: string) {
    const body = deletePosTransactionRequestToDto(request);
    await orchestrator.post('/transaction-pos/cancel-transaction-pos', body, {key});
  },

  async writePosTransaction(charge: object, key: string) {
    const path = '/transaction-pos/create-transaction-pos';
    const {data} = await orchestrator.post<PosTransactionData>(path, charge, {key});
    return data;
  },
};
