/** Phones have no history of their own beside the app's. */
export const afterBrowserStep = (callback: () => void) => callback();

export const askBeforeReload = () => () => {};
