/** For what shows its focus in another way. Browsers only give up their own ring for another line style. */
export const noFocusRing = {outlineStyle: 'solid', outlineWidth: 0} as const;
