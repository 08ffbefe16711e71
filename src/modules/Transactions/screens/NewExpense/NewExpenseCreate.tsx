import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {NewExpense} from '@/modules/Transactions/components/ExpenseForm/NewExpense';
import {ENewExpenseType, TransactionPaymentType} from '@/modules/Transactions/transactionEnumerations';
import {useNewExpenseLogicFormCreate} from './useNewExpenseLogicFormCreate';

/** Records an expense, paid at once or owed to a supplier. */
export function NewExpenseCreate({route}: ScreenProps<'TransactionNewExpense'>) {
  const {tabId = ENewExpenseType.PAID, category, redirectToAfterCreate} = route.params ?? {};
  const {handleSubmitCreate, isCreating} = useNewExpenseLogicFormCreate({redirectToAfterCreate});

  return (
    <NewExpense
      defaultValues={{
        date: undefined,
        transactionStatusId: tabId,
        paymentTypeId: TransactionPaymentType.CASH,
        spendCategoryId: category?.id ?? '',
        contactId: '',
        value: 0,
        description: '',
      }}
      isCategoryLocked={category?.disabled}
      isSaving={isCreating}
      onSubmit={handleSubmitCreate}
    />
  );
}
