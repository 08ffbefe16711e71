/** What somebody signs in with. */
export const SignInMethods = {GOOGLE: 'google', FACEBOOK: 'facebook', PHONE: 'phone', APPLE: 'apple'} as const;
