/** Without the dust of binary fractions: fifteen digits are all that a stored number holds for certain. */
export const dropDust = (amount: number) => Number(amount.toPrecision(15));

/** To the cent, for every sum, difference and share of money: what is shown is what is stored. */
export function roundMoney(amount: number, decimals = 2) {
  const parts = 10 ** decimals;
  // Half a cent counts as one, also where the number holds a trace less: 2.025 is 2.02499….
  const cents = Math.round(dropDust(Math.abs(amount) * parts));
  return (Math.sign(amount) * cents) / parts;
}
