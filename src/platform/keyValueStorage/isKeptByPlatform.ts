/** What the platform layer, the identity client and the analytics client keep for themselves, whoever is signed in. */
const KEPT = ['platform:', 'firebase:', 'AMP_'];

export const isKeptByPlatform = (key: string) => KEPT.some((beginning) => key.startsWith(beginning));
