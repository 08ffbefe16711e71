import {useTranslation} from 'react-i18next';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {Transaction} from '@/modules/Transactions/types';

interface PaidTransaction {
  transaction?: Pick<Transaction, 'value'>;
  /** What is paid of a debt. */
  totalPayments: number;
}

/** Gives a function that says why a debt can't be saved so, once something of it is paid. */
export function usePaidLimit({transaction, totalPayments}: PaidTransaction) {
  const {t} = useTranslation();
  const {formatCurrency} = useFormatCurrency();
  const {value = 0} = transaction ?? {};
  // A debt of which too much was paid may keep its amount.
  const lowest = Math.min(totalPayments, value);

  return (amount: number, isOnCredit: boolean) => {
    // Another phone has made a debt of it meanwhile. As paid at once it would lose its payments.
    if (totalPayments > 0 && !isOnCredit) {
      return t('payments.paymentForm.overtaken', {amount: formatCurrency(roundMoney(value - lowest))});
    }
    return amount < lowest ? t('transactions.validations.lessThanPaid', {amount: formatCurrency(lowest)}) : undefined;
  };
}
