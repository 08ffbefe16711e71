import {useQueryClient} from '@tanstack/react-query';
import {isAxiosError} from 'axios';
import {resPx} from 'native-ui-kit/theme';
import {useEffect, useEffectEvent, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {getStoreType} from '@/data/storeTypes/storeTypes';
import {getSplitClient} from '@/modules/core/featureFlags/getSplitClient';
import {initAnalytics} from '@/modules/Auth/session/initAnalytics';
import {loadUser, type LoadedUser} from '@/modules/Auth/session/loadUser';
import {selectStore} from '@/modules/Auth/session/selectStore';
import {usePrefetchStores} from '@/modules/Auth/session/usePrefetchStores';
import {usePromisesProgress} from '@/modules/Auth/session/usePromisesProgress';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {endSession} from '@/modules/core/session/endSession';
import type {SessionUser} from '@/modules/core/session/Session';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import type {Store} from '@/modules/core/stores/Store';
import {storeTypesQuery} from '@/modules/core/stores/useStoreTypes';
import {hideToast, showToast} from '@/modules/core/toast/toastHost';
import type {Account} from '@/platform/identity/types';
import {keyValueStorage} from '@/platform/keyValueStorage';

/** Whether a back end or the identity service turned the account down, instead of being out of reach. */
function isRefusal(error: unknown) {
  if (isAxiosError(error)) return error.response !== undefined;
  const code = (error as {code?: unknown} | undefined)?.code;
  return typeof code === 'string' && code.startsWith('auth/') && code !== 'auth/network-request-failed';
}

/** Hands on how a task ends; the returned function gives the task up. */
function follow<Result>(task: Promise<Result>, onDone: (result: Result) => void, onFailure: (error: Error) => void) {
  let isFollowed = true;
  task.then(
    (result) => isFollowed && onDone(result),
    (error) => isFollowed && onFailure(error),
  );
  return () => {
    isFollowed = false;
  };
}

/** Loads the user and then the stores into the session, and the stores again whenever its store is cleared. */
export function useFlowUser(account: Account) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons'});
  const {country, setCountry, setSignInMethod} = useGlobalContext();
  const session = useStartingSession();
  const {user, store, stores} = session;
  const queryClient = useQueryClient();
  const prefetchStores = usePrefetchStores();
  const [progress, startLoading] = usePromisesProgress();
  const [hasFailed, setHasFailed] = useState(false);

  const needsUser = !user && country.id !== undefined;
  // An empty list is the answer for a new user; no list means that nobody has asked yet.
  const needsStores = user !== null && !store && stores?.length !== 0;

  const startUser = useEffectEvent(() => loadUser(account, country));

  const takeUser = useEffectEvent(({userValidated, signInMethod, currentCountry}: LoadedUser) => {
    setSignInMethod(signInMethod);
    session.setUser(userValidated);
    if (currentCountry) setCountry(currentCountry);
  });

  const endWithoutUser = useEffectEvent(async ({cause}: Error) => {
    if (!isRefusal(cause)) return setHasFailed(true);
    await endSession().catch(() => {});
    showToast(t('errors.unknownError'), {
      type: 'danger',
      duration: 10_000,
      onPress: hideToast,
      // It stands above the buttons of the welcome screen.
      data: {containerStyle: {marginBottom: resPx(112)}},
    });
  });

  const startStores = useEffectEvent((userId: string) =>
    startLoading([
      prefetchStores(userId),
      keyValueStorage.getItem(STORAGE_KEYS.selectedStore),
      // Without the flags the app runs as if all were off, and without the types no store is a restaurant.
      Promise.allSettled([
        getSplitClient(userId).ready(),
        queryClient.ensureQueryData(storeTypesQuery(country.id ?? 0)),
      ]),
    ]),
  );

  const takeStores = useEffectEvent((owner: SessionUser, loadedStores: Store[], storedSelection: string | null) => {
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
  });

  useEffect(() => {
    if (!needsUser || hasFailed) return;
    return follow(
      startUser(),
      (loaded) => takeUser(loaded),
      (error) => endWithoutUser(error),
    );
  }, [needsUser, hasFailed]);

  useEffect(() => {
    if (!user || !needsStores || hasFailed) return;
    return follow(
      startStores(user.id),
      ([loadedStores, storedSelection]) => takeStores(user, loadedStores, storedSelection),
      () => setHasFailed(true),
    );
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
