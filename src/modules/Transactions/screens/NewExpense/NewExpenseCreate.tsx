import type {StackScreenProps} from '@react-navigation/stack';
import type {RootParamList} from '@/modules/core/navigation/RootParamList';
import {ENewExpenseType, TransactionPaymentType} from '@/modules/Transactions/transactionEnumerations';
import {NewExpense} from './NewExpense';
import {useNewExpenseLogicFormCreate} from './useNewExpenseLogicFormCreate';

/** Records an expense, paid at once or owed to a supplier. */
export function NewExpenseCreate({route}: StackScreenProps<RootParamList, 'TransactionNewExpense'>) {
  const {tabId = ENewExpenseType.PAID, category, redirectToAfterCreate} = route.params ?? {};
  const {handleSubmitCreate, isSaved} = useNewExpenseLogicFormCreate({redirectToAfterCreate});

  return (
    <NewExpense
      defaultValues={{
        date: new Date(),
        transactionStatusId: tabId,
        paymentTypeId: TransactionPaymentType.CASH,
        spendCategoryId: category?.id ?? '',
        contactId: '',
        value: 0,
        description: '',
      }}
      isCategoryLocked={category?.disabled}
      isSaved={isSaved}
      onSubmit={handleSubmitCreate}
    />
  );
}
