import {useTranslation} from 'react-i18next';
import {useWrite} from '@/modules/core/writes/useWrite';
import type {ExpenseToSave} from '@/modules/Transactions/components/ExpenseForm/transformPayload';
import {useOpenExpenses} from '@/modules/Transactions/hooks/useOpenExpenses';
import {useUpdateTransaction} from '@/modules/Transactions/hooks/useUpdateTransaction';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import {isLessThanPaid} from '@/modules/Transactions/utils/isLessThanPaid';

interface EditedExpense {
  expense: ExpenseToSave;
  seen: ExpenseToSave;
}

/** Saves the changes of an expense and leaves for the list that holds it. */
export function useNewExpenseLogicFormEdit({transactionId}: {transactionId: string}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {updateTransaction} = useUpdateTransaction();
  const openExpenses = useOpenExpenses();

  const {write, isWriting} = useWrite({
    run: ({expense, seen}: EditedExpense, steps) =>
      steps.run(updateTransaction, {transactionId, transactionDetail: expense, seen}),
    refreshes: 'nothing',
    successToast: (_answer, {expense}) =>
      t(`newExpense.alert.edit.success.${isDebt(expense) ? 'debtTitle' : 'expenseTitle'}`),
    failureToast(error) {
      if (isLessThanPaid(error)) return t('errors.lessThanPaid');
      return {title: t('newExpense.alert.edit.error.title'), description: t('newExpense.alert.edit.error.description')};
    },
    onSuccess: (_answer, {expense}) => openExpenses({expense: expense.transaction, isDebt: isDebt(expense)}),
  });

  const handleSubmitEdit = (expense: ExpenseToSave, seen: ExpenseToSave) => write({expense, seen});

  return {handleSubmitEdit, isUpdating: isWriting};
}

const isDebt = ({transaction}: ExpenseToSave) => transaction.transactionStatusId === TransactionStatus.PENDING;
