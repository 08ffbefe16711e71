import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {useFeatureOnboardingTaskHandler} from '@/modules/Onboarding/hooks/useFeatureOnboardingTaskHandler';
import type {ExpenseToSave} from '@/modules/Transactions/components/ExpenseForm/transformPayload';
import {useCreateTransaction} from '@/modules/Transactions/hooks/useCreateTransaction';
import {useOpenExpenses} from '@/modules/Transactions/hooks/useOpenExpenses';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';

/** Records a new expense and leaves for the list that holds it. */
export function useNewExpenseLogicFormCreate({redirectToAfterCreate}: {redirectToAfterCreate?: 'Inventory'}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.newExpense'});
  const {showToast} = useToast();
  const {createTransaction} = useCreateTransaction();
  const openExpenses = useOpenExpenses();
  const {isTaskCompleted} = useFeatureOnboarding();
  const {handleTaskCompletion} = useFeatureOnboardingTaskHandler();
  const [isSaved, setIsSaved] = useState(false);

  async function handleSubmitCreate(expense: ExpenseToSave) {
    try {
      await createTransaction({transactionData: expense});
    } catch {
      return showToast({
        title: t('alert.create.error.title'),
        description: t('alert.create.error.description'),
        type: ToastType.danger,
      });
    }

    setIsSaved(true);
    const isDebt = expense.transaction.transactionStatusId === TransactionStatus.PENDING;
    const leave = () => openExpenses({isDebt, redirectTo: redirectToAfterCreate});
    const isFirstExpense = !isTaskCompleted('create_expense');
    // The last of the first tasks ends in a drawer, which says as much.
    const isLastTask = isFirstExpense && isTaskCompleted('create_sale') && isTaskCompleted('create_product');

    if (isFirstExpense) void handleTaskCompletion({taskType: 'create_expense', onClose: leave});
    else leave();
    if (!isLastTask) showToast({title: t(describeSuccess(isDebt)), type: ToastType.success});
  }

  const describeSuccess = (isDebt: boolean) => {
    if (redirectToAfterCreate === 'Inventory') return 'inventoryAlert';
    return isDebt ? 'alert.create.success.debtTitle' : 'alert.create.success.expenseTitle';
  };

  return {handleSubmitCreate, isSaved};
}
