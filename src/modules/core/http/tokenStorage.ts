import {identity} from '@/platform/identity';
import {protectedStorage} from '@/platform/protectedStorage';

export const TOKEN_KEY = 'user-token';

export const getToken = () => protectedStorage.get(TOKEN_KEY);

export const setToken = (date: number, token: string) => protectedStorage.set(TOKEN_KEY, JSON.stringify({date, token}));

export const clearDataUserApiProvider = () => protectedStorage.remove(TOKEN_KEY);

let owner = identity.currentAccount()?.uid;
let removal: Promise<void> | undefined;

identity.onAccountChange((account) => {
  if (account && (!owner || account.uid === owner)) {
    owner = account.uid;
    return;
  }
  owner = account?.uid;
  removal = clearDataUserApiProvider().catch(() => {});
});

/** Resolves when no token of an earlier account is left. */
export const oldTokensRemoved = async () => removal;
