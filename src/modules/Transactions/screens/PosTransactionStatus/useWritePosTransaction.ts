/*
 * Frees a card terminal by deleting the charge that blocks it, then writes the new charge, both
 * inside one run of useWrite. The created charge is handed to onCreated, and one failure text
 * serves both steps.
 */
import {useTranslation} from 'react-i18next';
import {useWrite} from '@/modules/core/writes/useWrite';
import {
  apiPosTransactionRepository,
  type DeletePosTransactionRequest,
} from '@/modules/Transactions/repositories/apiPosTransactionRepository';
import {deletePosTransaction, writePosTransaction} from '@/modules/Transactions/repositories/useCases';
import type {PosTransactionData} from '@/modules/Transactions/types';

interface BlockedSale {
  /** Keeps the terminal busy, and has to go first. */
  blockingCharge: DeletePosTransactionRequest;
  newCharge: object;
}

/** Sends a sale to a card terminal that still waits for an earlier one. */
export function useWritePosTransaction({onCreated}: {onCreated: (charge: PosTransactionData) => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.dataphoneTransactionSale.errors'});
  const {write, isWriting} = useWrite({
    async run({blockingCharge, newCharge}: BlockedSale, {remove, create}) {
      // Awaited on purpose: if the deletion rejects, run ends here and the new charge is not sent
      // to a terminal that is still busy.
      await remove('blocking charge', (key) => deletePosTransaction(apiPosTransactionRepository)(blockingCharge, key));
      // Returning the created charge makes it the result of the run.
      return create('new charge', (key) => writePosTransaction(apiPosTransactionRepository)(newCharge, key));
    },
    refreshes: 'deleteTransaction',
    failureToast: t('create'),
    onSuccess: onCreated,
  });

  return {writePosTransaction: write, isWriting};
}
