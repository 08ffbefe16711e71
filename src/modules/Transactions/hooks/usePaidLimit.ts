import {useTranslation} from 'react-i18next';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {Transaction} from '@/modules/Transactions/types';

interface PaidTransaction {
  transaction?: Pick<Transaction, 'value'>;
  /** What is paid of a debt. */
  totalPayments: number;
}

/** Gives a function that says what is wrong with a new amount, if it is less than what is paid already. */
export function usePaidLimit({transaction, totalPayments}: PaidTransaction) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.validations'});
  const {formatCurrency} = useFormatCurrency();
  // A debt of which too much was paid may keep its amount.
  const lowest = Math.min(totalPayments, transaction?.value ?? 0);

  return (amount: number) => (amount < lowest ? t('lessThanPaid', {amount: formatCurrency(lowest)}) : undefined);
}
