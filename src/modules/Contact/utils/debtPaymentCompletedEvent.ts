import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {TransactionType} from '@/modules/Transactions/transactionEnumerations';

interface DebtPayment {
  transaction?: {id: string; transactionTypeId: number};
  /** It was spread over all debts of a contact. */
  isGlobalPayment: boolean;
}

const PAYMENT_TYPES: Record<number, string> = {[TransactionType.SALE]: 'Venta', [TransactionType.SPENDING]: 'Gasto'};

export const debtPaymentCompletedEvent = ({transaction, isGlobalPayment}: DebtPayment) =>
  createAnalyticsEvent({
    eventName: EventNames.appDebtPaymentCompleted,
    params: {
      transaction_id: isGlobalPayment ? null : transaction?.id,
      payment_type: PAYMENT_TYPES[transaction?.transactionTypeId ?? 0] ?? '',
    },
  });
