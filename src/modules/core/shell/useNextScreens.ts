/** Only a browser loads its screens one by one. */
export function useNextScreens(_loadSignedInRoot: () => Promise<unknown>) {}
