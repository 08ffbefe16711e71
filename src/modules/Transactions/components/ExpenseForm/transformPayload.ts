import {transactionStore} from '@/modules/Cart/transactionStore';
import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import {
  ExpenseCategoryType,
  TransactionPaymentType,
  TransactionStatus,
  TransactionType,
} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionFields} from '@/modules/Transactions/types';
import type {NewExpenseFormValues} from './validationSchemaNewExpenseForm';

export interface ExpenseToSave {
  transaction: TransactionFields;
  products: SelectedProduct[];
  variants: SelectedVariant[];
}

/** An expense as it is saved. Products that were chosen before its category changed are left out. */
export function transformPayload({contactId, paymentTypeId, ...values}: NewExpenseFormValues): ExpenseToSave {
  const {productsSelected, variantsSelected} = transactionStore.getState();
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
