/** Far above any sale, and small enough that sums of thousands stay exact. The local back end takes no more either. */
export const LARGEST_AMOUNT = 999_999_999_999;
