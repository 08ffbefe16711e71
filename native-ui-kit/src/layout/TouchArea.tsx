/** Phones widen the area of a press by `hitSlop`. */
export const TouchArea = () => null;
