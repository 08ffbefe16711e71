/** Only a browser loads its screens one by one. */
export function useScreensAfterSignIn(_loadSignedInRoot: () => Promise<unknown>) {}
