/** How many letters the back end takes for a name, and for any other text. */
export const LONGEST_NAME = 200;
export const LONGEST_TEXT = 20_000;
