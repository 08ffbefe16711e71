import {useEffectEvent, useLayoutEffect} from 'react';
import {FetchStatusLayout} from '@/modules/core/design/FetchStatusLayout';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {NewExpense} from '@/modules/Transactions/components/ExpenseForm/NewExpense';
import {useGetTransactionDetail} from '@/modules/Transactions/hooks/useGetTransactionDetail';
import {useSetProductsToState} from '@/modules/Transactions/hooks/useSetProductsToState';
import {useNewExpenseLogicFormEdit} from './useNewExpenseLogicFormEdit';

/** Changes a recorded expense. */
export function NewExpenseEdit({route}: ScreenProps<'TransactionEditNewExpense'>) {
  const {transactionId} = route.params;
  const {transaction, transactionProducts, contact, isError, refetch} = useGetTransactionDetail({transactionId});
  const {setSelectedProducts} = useSetProductsToState(transactionProducts);
  const {handleSubmitEdit, isUpdating} = useNewExpenseLogicFormEdit({transactionId});
  const isLoaded = transaction !== undefined;

  const copyLines = useEffectEvent(setSelectedProducts);
  // Before the form is seen without them.
  useLayoutEffect(() => {
    if (isLoaded) copyLines();
  }, [isLoaded, transactionProducts]);

  if (!transaction) {
    return <FetchStatusLayout isLoading={!isError} isError={isError} refetch={refetch} />;
  }

  return (
    <NewExpense
      isEditing
      defaultValues={{
        date: transaction.date,
        transactionStatusId: transaction.transactionStatusId,
        paymentTypeId: transaction.paymentTypeId,
        spendCategoryId: transaction.spendCategoryId ?? '',
        contactId: transaction.contactId ?? '',
        value: transaction.value,
        description: transaction.description,
      }}
      supplierName={contact?.name ?? transaction.contactName ?? undefined}
      isSaving={isUpdating}
      onSubmit={handleSubmitEdit}
    />
  );
}
