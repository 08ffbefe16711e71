import {identity} from '@/platform/identity';

/** For requests that build their own headers; `ApiProvider` keeps its token itself. */
export const Auth = {
  getToken: (forceRenewal = false) => identity.getToken(forceRenewal),
  getCurrentUser: async () => identity.currentAccount(),
};
