/**
 * Adds amounts without the dust of binary fractions: 0.1 + 0.2 is 0.3. Fifteen digits are all
 * that a stored number holds for certain.
 */
export const money = (amount: number | null | undefined) => Number((amount ?? 0).toPrecision(15));

export const add = (amounts: readonly number[]) => money(amounts.reduce((sum, amount) => money(sum + amount), 0));

/** Debts are settled to the cent. */
export const toCents = (amount: number) => Math.round(money(amount * 100));
