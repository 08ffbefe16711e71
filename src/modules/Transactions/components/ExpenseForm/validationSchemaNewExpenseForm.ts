import {z} from 'zod';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';

export const validationSchemaNewExpenseForm = z.object({
  date: z.date(),
  transactionStatusId: z.custom<TransactionStatus>((status) => typeof status === 'number'),
  paymentTypeId: z.number(),
  /** One of the `ExpenseCategoryType`s. */
  spendCategoryId: z.string().min(1),
  /** The supplier; empty without one. */
  contactId: z.string(),
  value: z.number().min(0.1),
  description: z.string().trim(),
});

export type NewExpenseFormValues = z.output<typeof validationSchemaNewExpenseForm>;
