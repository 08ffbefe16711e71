import {useTranslation} from 'react-i18next';
import {TransactionPaymentType} from '@/modules/Transactions/transactionEnumerations';
import type {NamedPaymentMethod} from '@/modules/Transactions/types';
import {usePaymentMethods} from './usePaymentMethods';

/** What the ways to pay are called, also those that no form offers: the card terminal and payment links. */
export function usePaymentMethodNames(): NamedPaymentMethod[] {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.paymentTypes'});
  const {PAYMENT_LINK, M_POS} = TransactionPaymentType;

  return [...usePaymentMethods(), {id: PAYMENT_LINK, name: t('7')}, {id: M_POS, name: t('12')}];
}
