import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {useFeatureOnboardingTaskHandler} from '@/modules/Onboarding/hooks/useFeatureOnboardingTaskHandler';
import type {ExpenseToSave} from '@/modules/Transactions/components/ExpenseForm/transformPayload';
import {useCreateTransaction} from '@/modules/Transactions/hooks/useCreateTransaction';
import {useOpenExpenses} from '@/modules/Transactions/hooks/useOpenExpenses';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';

/** Records a new expense and leaves for the list that holds it. */
export function useNewExpenseLogicFormCreate({redirectToAfterCreate}: {redirectToAfterCreate?: 'Inventory'}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.newExpense'});
  const {user} = useSession();
  const {createTransaction} = useCreateTransaction();
  const openExpenses = useOpenExpenses();
  const {isTaskCompleted} = useFeatureOnboarding();
  const {handleTaskCompletion} = useFeatureOnboardingTaskHandler();
  const isFirstExpense = !isTaskCompleted('create_expense');
  const isLastTask = isFirstExpense && isTaskCompleted('create_sale') && isTaskCompleted('create_product');

  const isDebt = ({transaction}: ExpenseToSave) => transaction.transactionStatusId === TransactionStatus.PENDING;
  const leave = (expense: ExpenseToSave) =>
    openExpenses({
      expense: {...expense.transaction, userId: user.id},
      isDebt: isDebt(expense),
      redirectTo: redirectToAfterCreate,
    });

  const describeSuccess = (expense: ExpenseToSave) => {
    // The last of the first tasks ends in a drawer, which says as much.
    if (isLastTask) return undefined;
    if (redirectToAfterCreate === 'Inventory') return t('inventoryAlert');
    return t(isDebt(expense) ? 'alert.create.success.debtTitle' : 'alert.create.success.expenseTitle');
  };

  const {write, isWriting} = useWrite({
    run(expense: ExpenseToSave, steps) {
      const {date = new Date(), ...transaction} = expense.transaction;
      return steps.run(createTransaction, {transactionData: {...expense, transaction: {...transaction, date}}});
    },
    refreshes: 'nothing',
    successToast: (_id, expense) => describeSuccess(expense),
    failureToast: {title: t('alert.create.error.title'), description: t('alert.create.error.description')},
    onAlreadyStored: (_id, expense) => leave(expense),
    onSuccess(_id, expense) {
      if (isFirstExpense) handleTaskCompletion({taskType: 'create_expense', onClose: () => leave(expense)});
      else leave(expense);
    },
  });

  return {handleSubmitCreate: write, isCreating: isWriting};
}
