import {useTranslation} from 'react-i18next';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {Transaction} from '@/modules/Transactions/types';

interface PaidTransaction {
  /** As it is stored. */
  transaction?: Pick<Transaction, 'value'>;
  /** What is paid of a debt. */
  totalPayments: number;
}

/** Gives a function that says why a transaction can't be saved so, once something of it was paid as of a debt. */
export function useCheckAgainstPayments({transaction, totalPayments}: PaidTransaction) {
  const {t} = useTranslation();
  const {formatCurrency} = useFormatCurrency();
  const {value: storedValue = 0} = transaction ?? {};

  return ({value, isOnCredit}: {value: number; isOnCredit: boolean}) => {
    if (totalPayments === 0) return undefined;
    // A debt of which too much was paid may keep its amount.
    const lowest = Math.min(totalPayments, storedValue);
    // Another phone has made a debt of it meanwhile. As paid at once it would lose its payments.
    if (!isOnCredit) {
      return t('payments.paymentForm.overtaken', {amount: formatCurrency(roundMoney(storedValue - lowest))});
    }
    return value < lowest ? t('transactions.validations.lessThanPaid', {amount: formatCurrency(lowest)}) : undefined;
  };
}
