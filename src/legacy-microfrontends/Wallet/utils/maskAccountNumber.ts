/** Leaves the last four characters to be read: "******7890". */
export const maskAccountNumber = (text: string) => text.slice(0, -4).replace(/./gs, '*') + text.slice(-4);
