/** Takes out the line breaks of a text, which suit one width of screen only. */
export const joinLines = (text: string) => text.replaceAll(/\s*\n\s*/g, ' ');
