/*
 * Binds the debts list to purchases on credit: the total, the counts and the empty texts all
 * belong to suppliers, and the figures come from one balance query.
 */
import {useTranslation} from 'react-i18next';
import {DebtTabs} from '@/modules/Contact/types';
import {TransactionType} from '@/modules/Transactions/transactionEnumerations';
import {DebtsList} from './DebtsList';
import {useGetBalanceDebts} from './useGetBalanceDebts';

/** Expenses on credit, by supplier. */
export function DebtsPayable() {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  // Without data, total and quantity stay undefined, while the supplier count reads 0 so that its
  // plural text has a number.
  const {data: {spendingDebts, providersTransactionsCount, providersCount = 0} = {}} = useGetBalanceDebts();

  return (
    <DebtsList
      tab={DebtTabs.debtsPayable}
      transactionTypeId={TransactionType.SPENDING}
      total={spendingDebts}
      quantity={providersTransactionsCount}
      entityCount={t('providers', {count: providersCount})}
      emptyTexts={{title: t('emptyDebtsPayable'), subtitle: t('emptyDebtsPayableSubtitle')}}
    />
  );
}
