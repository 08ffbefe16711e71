import type {ChosenLines, SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import {
  ExpenseCategoryType,
  TransactionPaymentType,
  TransactionStatus,
  TransactionType,
} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionFields} from '@/modules/Transactions/types';
import type {NewExpenseFormValues} from './validationSchemaNewExpenseForm';

export interface ExpenseToSave {
  transaction: Omit<TransactionFields, 'date'> & {date?: Date};
  products: SelectedProduct[];
  variants: SelectedVariant[];
}

/** An expense as it is saved. Products that were chosen before its category changed are left out. */
export function transformPayload(
  {contactId, paymentTypeId, ...values}: NewExpenseFormValues,
  {productsSelected, variantsSelected}: ChosenLines,
): ExpenseToSave {
  const hasLines = values.spendCategoryId === ExpenseCategoryType.ProductInsumos;
  const isDebt = values.transactionStatusId === TransactionStatus.PENDING;

  return {
    transaction: {
      ...values,
      transactionTypeId: TransactionType.SPENDING,
      contactId: contactId || null,
      paymentTypeId: isDebt ? TransactionPaymentType.DEBT : paymentTypeId,
    },
    products: hasLines ? productsSelected : [],
    variants: hasLines ? variantsSelected : [],
  };
}
