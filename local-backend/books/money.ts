import {z} from 'zod';
import {LARGEST_AMOUNT} from '@/modules/core/format/moneyLimits';
import {dropDust, roundMoney} from '@/modules/core/format/roundMoney';

/** What was computed of money, without the dust of binary fractions: 0.1 + 0.2 is 0.3. */
export const money = (amount: number | null | undefined) => dropDust(amount ?? 0);

export const add = (amounts: readonly number[]) => money(amounts.reduce((sum, amount) => money(sum + amount), 0));

/** Debts are settled to the cent. */
export const toCents = (amount: number) => Math.round(roundMoney(amount) * 100);

/** A quantity, or the price of one piece, which may have any decimals. */
export const quantitySchema = z.coerce.number().min(0).max(LARGEST_AMOUNT);

/** What is stored is what people see, so it has whole cents; a trace that would show as nothing is refused. */
export const amountSchema = z
  .number()
  .min(0)
  .max(LARGEST_AMOUNT)
  .refine((amount) => amount === 0 || toCents(amount) > 0, 'This is less than a cent')
  .transform((amount) => roundMoney(amount));
