import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {NewExpense} from '@/modules/Transactions/components/ExpenseForm/NewExpense';
import {MissingTransaction} from '@/modules/Transactions/components/MissingTransaction';
import {useCheckAgainstPayments} from '@/modules/Transactions/hooks/useCheckAgainstPayments';
import {useGetTransactionDetail} from '@/modules/Transactions/hooks/useGetTransactionDetail';
import {useRecordedLines} from '@/modules/Transactions/hooks/useRecordedLines';
import {useNewExpenseLogicFormEdit} from './useNewExpenseLogicFormEdit';

/** Changes a recorded expense. */
export function NewExpenseEdit({route}: ScreenProps<'TransactionEditNewExpense'>) {
  const {transactionId} = route.params;
  const detail = useGetTransactionDetail({transactionId});
  const {transaction, transactionProducts, contact, isError, isGone, refetch} = detail;
  const findProblem = useCheckAgainstPayments(detail);
  const {handleSubmitEdit, isUpdating} = useNewExpenseLogicFormEdit({transactionId});
  useRecordedLines(transactionProducts);

  if (!transaction || isGone) return <MissingTransaction isGone={isGone} isError={isError} refetch={refetch} />;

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
      findProblem={findProblem}
      isSaving={isUpdating}
      onSubmit={handleSubmitEdit}
    />
  );
}
