/** Sums may come as text; what is no number counts as nothing. */
export const toNumber = (value: number | string | null | undefined) => Number(value) || 0;
