import {useTranslation} from 'react-i18next';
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
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.validations'});
  const {formatCurrency} = useFormatCurrency();
  const {value: storedValue = 0} = transaction ?? {};

  return ({value, isOnCredit}: {value: number; isOnCredit: boolean}) => {
    if (totalPayments === 0) return undefined;
    // Another phone has made a debt of it meanwhile. As paid at once it would lose its payments.
    if (!isOnCredit) return t('staysDebt');
    // A debt of which too much was paid may keep its amount.
    const lowest = Math.min(totalPayments, storedValue);
    return value < lowest ? t('lessThanPaid', {amount: formatCurrency(lowest)}) : undefined;
  };
}
