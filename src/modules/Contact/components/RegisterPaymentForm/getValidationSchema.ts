import type {TFunction} from 'i18next';
import {z} from 'zod';
import {LARGEST_AMOUNT} from '@/modules/core/format/moneyLimits';

export function getValidationSchema(t: TFunction<'translation', 'debts'>) {
  const required = t('paymentForm.errors.required');

  return z.object({
    value: z.number(required).positive(t('paymentForm.errors.amount')).max(LARGEST_AMOUNT),
    /** Absent until somebody picks one: then it is the moment of saving. */
    date: z.date().optional(),
    description: z.string().trim().optional(),
    // Payments are sent with the number as text.
    paymentTypeId: z.number(required).transform(String),
  });
}

type Schema = ReturnType<typeof getValidationSchema>;
export type RegisterPaymentInput = z.input<Schema>;
/** What a submit handler gets. */
export type RegisterPaymentValues = z.output<Schema>;
