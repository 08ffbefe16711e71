/** The blanks and hyphens between groups, as in "0560 0012-3456". */
export const dropSeparators = (text: string) => text.replace(/[\s\u2010-\u2015-]/g, '');
