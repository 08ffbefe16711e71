/** Whether a text holds what somebody searches for, in any case. Phones put a blank after each word that they complete. */
export const holdsText = (text: string, searched: string) => text.toLowerCase().includes(searched.trim().toLowerCase());
