/*
 * Turns payments into the texts of the history items, in the order given and in the format of the
 * store's country.
 */
import {useTranslation} from 'react-i18next';
import type {TransactionPayment} from '@/modules/Contact/types';
import {formatDate} from '@/modules/core/format/formatDate';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import type {PaymentHistoryItemProps} from './PaymentHistoryItem';

export function useTransactionPaymentsMapper({payments}: {payments: TransactionPayment[]}): PaymentHistoryItemProps[] {
  const {t} = useTranslation('translation', {keyPrefix: 'commons'});
  const {formatCurrency} = useFormatCurrency();
  const {locale} = useStoreCountry().country;
  // The translated word is quoted in the pattern so that its letters aren't read as date fields;
  // with "de" a date reads like 5 de marzo de 2024.
  const of = t('from');

  return payments.map(({date, value}) => ({
    date: formatDate({date, formatStr: `d '${of}' MMMM '${of}' yyyy`, locale}),
    amount: formatCurrency(value),
  }));
}
