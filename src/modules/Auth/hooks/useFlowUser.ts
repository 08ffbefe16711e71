import {isAxiosError} from 'axios';
import {useEffect, useEffectEvent, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {getStoreType} from '@/data/storeTypes/storeTypes';
import {getSplitClient} from '@/modules/Auth/session/getSplitClient';
import {initAnalytics} from '@/modules/Auth/session/initAnalytics';
import {loadUser} from '@/modules/Auth/session/loadUser';
import {selectStore} from '@/modules/Auth/session/selectStore';
import {usePrefetchStores} from '@/modules/Auth/session/usePrefetchStores';
import {usePromisesProgress} from '@/modules/Auth/session/usePromisesProgress';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {endSession} from '@/modules/core/session/endSession';
import type {SessionUser} from '@/modules/core/session/Session';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {hideToast, showToast} from '@/modules/core/toast/toastHost';
import type {Account} from '@/platform/identity/types';
import {keyValueStorage} from '@/platform/keyValueStorage';

/** Whether a back end or the identity service turned the account down, instead of being out of reach. */
function isRefusal(error: unknown) {
  if (isAxiosError(error)) return error.response !== undefined;
  const code = (error as {code?: unknown} | undefined)?.code;
  return typeof code === 'string' && code.startsWith('auth/') && code !== 'auth/network-request-failed';
}

/** Loads the user and then the stores into the session, and the stores again whenever its store is cleared. */
export function useFlowUser(account: Account) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons'});
  const {country, setCountry, setSignInMethod} = useGlobalContext();
  const session = useStartingSession();
  const {user, store, stores} = session;
  const prefetchStores = usePrefetchStores();
  const [progress, startLoading] = usePromisesProgress();
  const [hasFailed, setHasFailed] = useState(false);

  const needsUser = !user && country.id !== undefined;
  // An empty list is the answer for a new user; no list means that nobody has asked yet.
  const needsStores = user !== null && !store && stores?.length !== 0;

  const initializeAppUser = useEffectEvent(async (isCurrent: () => boolean) => {
    try {
      const {userValidated, signInMethod, currentCountry} = await loadUser(account, country);
      if (!isCurrent()) return;
      setSignInMethod(signInMethod);
      session.setUser(userValidated);
      if (currentCountry) setCountry(currentCountry);
    } catch (error) {
      if (!isCurrent()) return;
      if (!isRefusal((error as Error).cause)) return setHasFailed(true);
      await endSession().catch(() => {});
      showToast(t('errors.unknownError'), {type: 'danger', duration: 10_000, onPress: hideToast});
    }
  });

  const loadNewStore = useEffectEvent(async (owner: SessionUser, isCurrent: () => boolean) => {
    try {
      const [loadedStores, storedSelection] = await startLoading([
        prefetchStores(owner.id),
        keyValueStorage.getItem('@SelectedStore'),
        // Without the flags the app runs as if all were off.
        getSplitClient(owner.id).ready().catch(() => {}),
      ]);
      if (!isCurrent()) return;

      const {store: chosen, selectedStore} = selectStore({stores: loadedStores, selectedStore: storedSelection});
      if (chosen) {
        const storeType = getStoreType(chosen, country);
        session.setUserType(chosen.userType);
        session.setStoreType(storeType ?? null);
        initAnalytics({user: owner, store: chosen, storeType}).catch(() => {});
      }
      session.setStore(chosen ?? null);
      session.setStores(loadedStores);
      session.setSelectedStore(selectedStore ?? 0);
    } catch {
      if (isCurrent()) setHasFailed(true);
    }
  });

  useEffect(() => {
    if (!needsUser || hasFailed) return;
    let isCurrent = true;
    initializeAppUser(() => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [needsUser, hasFailed]);

  useEffect(() => {
    if (!user || !needsStores || hasFailed) return;
    let isCurrent = true;
    loadNewStore(user, () => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [user, needsStores, hasFailed]);

  return {
    isLoading: !user || needsStores,
    progress,
    storesCount: stores?.length ?? 0,
    user,
    store,
    hasFailed,
    retry: () => setHasFailed(false),
  };
}
