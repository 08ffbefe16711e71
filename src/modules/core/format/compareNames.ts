/** The order of names, for `sort`. With `localeCompare` phones would prepare anew for each pair, which takes its time. */
export const compareNames = new Intl.Collator().compare;
