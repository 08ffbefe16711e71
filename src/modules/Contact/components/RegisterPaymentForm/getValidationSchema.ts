import {z} from 'zod';

/** `t` reads the texts of the debts. */
export function getValidationSchema(t: (key: string) => string) {
  const required = t('paymentForm.errors.required');

  return z.object({
    value: z.number(required).positive(t('paymentForm.errors.amount')),
    date: z.date(required),
    description: z.string().trim().optional(),
    // Payments are sent with the number as text.
    paymentTypeId: z.number(required).transform(String),
  });
}

type Schema = ReturnType<typeof getValidationSchema>;
export type RegisterPaymentInput = z.input<Schema>;
/** What a submit handler gets. */
export type RegisterPaymentValues = z.output<Schema>;
