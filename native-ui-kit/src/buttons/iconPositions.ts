/** The side of a label on which a button or link draws its icon. */
export const IconPositions = {Right: 'Right', Left: 'Left'} as const;

export type IconPosition = keyof typeof IconPositions;
