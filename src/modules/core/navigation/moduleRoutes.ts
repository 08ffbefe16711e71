/** The roots under which modules stand in the navigation tree, for those that are embedded in the app. */
export const ROUTES = {
  HELP: {ROOT: 'NEW_HELP'},
  WALLET: {ROOT: 'Wallet'},
  MOVEMENTS: {ROOT: 'MOVEMENTS'},
  ONBOARDING: {ROOT: 'ONBOARDING'},
  GAMIFICATION: {ROOT: 'GAMIFICATION'},
  SALES_EXPENSE: {ROOT: 'SALES_EXPENSE'},
  B2B: {ROOT: 'B2BRetailers'},
} as const;

/** The groups in which modules offer their screens to a navigator. */
export const MODULES = {MAIN: 'MAIN', AUTH: 'AUTH', HOME: 'HOME'} as const;
