/*
 * Binds the debts list to sales on credit and marks them as income; the balance query has the same
 * key as on the payable tab, so both read one cache entry.
 */
import {useTranslation} from 'react-i18next';
import {DebtTabs} from '@/modules/Contact/types';
import {TransactionType} from '@/modules/Transactions/transactionEnumerations';
import {DebtsList} from './DebtsList';
import {useGetBalanceDebts} from './useGetBalanceDebts';

/** Sales on credit, by client. */
export function DebtsReceivable() {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  // Only clientsCount has a default, since the plural text needs a number; the other two may be
  // undefined.
  const {data: {salesDebts, clientsTransactionsCount, clientsCount = 0} = {}} = useGetBalanceDebts();

  return (
    <DebtsList
      isIncome
      tab={DebtTabs.debtsReceivable}
      transactionTypeId={TransactionType.SALE}
      total={salesDebts}
      quantity={clientsTransactionsCount}
      entityCount={t('clients', {count: clientsCount})}
      emptyTexts={{title: t('emptyDebtsReceivable'), subtitle: t('emptyDebtsReceivableSubtitle')}}
    />
  );
}
