import {useQueryClient} from '@tanstack/react-query';
import {useTranslation} from 'react-i18next';
import type {StoreContact} from '@/modules/Contact/types';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatStoreDay} from '@/modules/core/format/useFormatStoreDay';
import {useSession} from '@/modules/core/session/SessionContext';
import {
  spendCategoryIdToSpendCategoryMap,
  TransactionPaymentType,
  TransactionStatus,
} from '@/modules/Transactions/transactionEnumerations';
import {getCategoryName} from '@/modules/Transactions/utils/getCategoryName';
import {usePaymentMethodNames} from './usePaymentMethodNames';

interface Fields {
  description?: string;
  value?: number;
  date?: number;
  contactId?: string | null;
  spendCategoryId?: string | null;
  paymentTypeId?: number | string;
  transactionStatusId?: number;
}

/** Says what fields of a transaction or a payment hold, for a user who is told that somebody else has changed them. */
export function useDescribeFields() {
  const {t} = useTranslation();
  const queryClient = useQueryClient();
  const {store} = useSession();
  const {formatCurrency} = useFormatCurrency();
  const formatDay = useFormatStoreDay();
  const paymentMethods = usePaymentMethodNames();

  const findContact = (id: string) =>
    queryClient
      .getQueriesData<StoreContact[]>({queryKey: ['contacts', store.id]})
      .flatMap(([, contacts]) => contacts ?? [])
      .find((contact) => contact.id === id);

  return ({transactionStatusId, paymentTypeId, ...fields}: Fields = {}) => {
    const {description, value, date, contactId, spendCategoryId} = fields;
    const isDebt = transactionStatusId === TransactionStatus.PENDING || paymentTypeId === TransactionPaymentType.DEBT;
    const spendCategoryKey = spendCategoryId ? spendCategoryIdToSpendCategoryMap[spendCategoryId] : undefined;
    return [
      description,
      value === undefined ? undefined : formatCurrency(value),
      date === undefined ? undefined : formatDay(date),
      contactId ? findContact(contactId)?.name : undefined,
      getCategoryName({spendCategoryKey, t}),
      isDebt ? t('transactions.debt') : paymentMethods.find(({id}) => id === paymentTypeId)?.name,
    ];
  };
}
