/** Keeps the back end from starting. The message is for whoever starts it, and says all they need. */
export class StartError extends Error {}
