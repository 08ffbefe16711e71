/** The first run of exactly six digits: a longer one is a phone number or the like. */
export const findCode = (text: string) => text.match(/(?<!\d)\d{6}(?!\d)/)?.[0];
