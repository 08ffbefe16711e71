/** Phones move between controls by themselves; browsers need help with controls that aren't their own. */
export function answerKeys() {}
