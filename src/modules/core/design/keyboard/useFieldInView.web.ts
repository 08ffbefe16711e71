/** Browsers do it by themselves. */
export const useFieldInView = (_extraHeight?: number) => ({});
