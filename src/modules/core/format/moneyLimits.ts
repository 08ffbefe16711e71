/** What the back end takes at most as an amount. */
export const LARGEST_AMOUNT = 999_999_999_999;
