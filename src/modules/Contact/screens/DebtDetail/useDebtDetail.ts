/*
 * Joins a contact's paged transactions with the balance and picks the figures for one tab. The
 * list and the totals come from separate queries, so loading, failure and refresh are merged to
 * make them act as one.
 */
import {useGetBalanceContactDebts} from '@/modules/Contact/hooks/useGetBalanceContactDebts';
import {useGetTransactionsByContact} from '@/modules/Contact/hooks/useGetTransactionsByContact';
import {ContactTransactionType} from '@/modules/Contact/types';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';
import {TransactionType} from '@/modules/Transactions/transactionEnumerations';
import {TabType} from './TabType';
import {useDebtContact} from './useDebtContact';

export function useDebtDetail({tabType}: {tabType: TabType}) {
  const {contactId, contact, contactName} = useDebtContact();
  const isIncome = tabType === TabType.INCOME;
  const type = isIncome ? ContactTransactionType.PAYMENTS : ContactTransactionType.DEBTS;
  // Whatever is not named here, the paging fields, is gathered in pages for the list.
  const {transactions, isLoading, isError, refetch, ...pages} = useGetTransactionsByContact({contactId, type});
  const balance = useGetBalanceContactDebts(contactId);
  const {debts, payments, debtsCount, paymentsCount} = balance.data;
  // A deleted contact has left only its transactions.
  const isProvider = contact
    ? contact.contactTypeId === CONTACT_TYPE_ID.PROVIDER
    : transactions[0]?.transactionTypeId === TransactionType.SPENDING;

  // With debts of 300 and payments of 120, the payments tab totals 120 and the debts tab 180.
  // debtsCount is returned for both tabs, since the actions depend on it.
  return {
    transactions,
    pages,
    isLoading: isLoading || balance.isLoading,
    isError: isError || balance.isError,
    // Restarts both queries, so the rows and the totals above them do not drift apart.
    refetch: () => {
      void refetch();
      void balance.refetch();
    },
    totalAmount: isIncome ? payments : roundMoney(debts - payments),
    transactionsQuantity: isIncome ? paymentsCount : debtsCount,
    debtsCount,
    contactName,
    isProvider,
    isIncome,
  };
}
