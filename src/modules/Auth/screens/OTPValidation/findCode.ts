/** The first run of exactly six digits: a longer one is a phone number or the like. */
export const findCode = (text: string) => text.match(/\d+/g)?.find((digits) => digits.length === 6);
