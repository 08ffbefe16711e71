import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import type {ExpenseToSave} from '@/modules/Transactions/components/ExpenseForm/transformPayload';
import {useOpenExpenses} from '@/modules/Transactions/hooks/useOpenExpenses';
import {useUpdateTransaction} from '@/modules/Transactions/hooks/useUpdateTransaction';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';

/** Saves the changes of an expense and leaves for the list that holds it. */
export function useNewExpenseLogicFormEdit({transactionId}: {transactionId: string}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.newExpense.alert.edit'});
  const {showToast} = useToast();
  const {updateTransaction} = useUpdateTransaction();
  const openExpenses = useOpenExpenses();
  const [isSaved, setIsSaved] = useState(false);

  async function handleSubmitEdit(expense: ExpenseToSave) {
    try {
      await updateTransaction({transactionId, transactionDetail: expense});
    } catch {
      return showToast({title: t('error.title'), description: t('error.description'), type: ToastType.danger});
    }

    setIsSaved(true);
    const isDebt = expense.transaction.transactionStatusId === TransactionStatus.PENDING;
    openExpenses({isDebt});
    showToast({title: t(isDebt ? 'success.debtTitle' : 'success.expenseTitle'), type: ToastType.success});
  }

  return {handleSubmitEdit, isSaved};
}
