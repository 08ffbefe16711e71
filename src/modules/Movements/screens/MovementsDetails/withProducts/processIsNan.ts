/** Counts what isn't a number as 0. */
export const processIsNan = (value: unknown) => Number(value) || 0;
