/** How long after the first half of a double press the second one may come. */
export const DOUBLE_PRESS_MS = 500;

/** A thumb doesn't meet the same point twice. */
export const SPOT_RADIUS = 32;
