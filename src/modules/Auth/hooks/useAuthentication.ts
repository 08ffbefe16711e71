import {useSyncExternalStore} from 'react';
import {identity} from '@/platform/identity';

/** Follows the signed-in account of the identity service; null with nobody signed in. */
export function useAuthentication() {
  const userFirebase = useSyncExternalStore(identity.onAccountChange, identity.currentAccount);
  return {userFirebase};
}
