/** Keys of the platform layer and of the identity client, which outlive a session. */
export const isKeptByPlatform = (key: string) => key.startsWith('platform:') || key.startsWith('firebase:');
