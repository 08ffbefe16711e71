/** On phones the system itself lets go of a modal that closes. */
export const useFadeAway = (_isShown: boolean) => undefined;
