export const AuthRoutes = {
  OTPValidation: 'OTPValidation',
  SignIn: 'SignIn',
  SingUpApple: 'SingUpApple',
  SignInPhone: 'SignInPhone',
  Welcome: 'Welcome',
} as const;

export const AuthRoutesPath = {
  Welcome: 'Welcome/:bannerType',
} as const;
