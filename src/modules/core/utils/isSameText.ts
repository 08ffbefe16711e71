/** Whether two texts are the same to a reader, whatever their case and the blanks around them. */
export const isSameText = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();
