import type {TFunction} from 'i18next';
import {z} from 'zod';
import {LARGEST_AMOUNT} from '@/modules/core/format/moneyLimits';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';

export const validationSchemaNewExpenseForm = (t: TFunction<'translation', 'transactions.newExpense'>) =>
  z.object({
    /** Absent until somebody picks one: then it is the moment of saving. */
    date: z.date().optional(),
    transactionStatusId: z.custom<TransactionStatus>((status) => typeof status === 'number'),
    paymentTypeId: z.number(),
    /** One of the `ExpenseCategoryType`s. */
    spendCategoryId: z.string().min(1),
    /** The supplier; empty without one. */
    contactId: z.string(),
    value: z.number().min(0.1, t('validations.value')).max(LARGEST_AMOUNT),
    description: z.string().trim(),
  });

export type NewExpenseFormValues = z.output<ReturnType<typeof validationSchemaNewExpenseForm>>;
