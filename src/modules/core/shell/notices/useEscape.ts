/** Only browsers have the key. */
export const useEscape = (_onEscape: () => void) => {};
