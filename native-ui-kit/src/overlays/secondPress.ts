/** Presses that are further apart are meant, and nobody answers in less time to what has just come up. */
export const DOUBLE_PRESS_MS = 300;

/** A thumb doesn't meet the same point twice. */
export const SPOT_RADIUS = 32;
