/** Where the cache holds the session's user, with whom the next start opens. */
export const sessionUserKey = (uid: string) => ['session-user', uid] as const;
