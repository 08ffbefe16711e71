import {useQuery, useQueryClient} from '@tanstack/react-query';
import {resPx} from 'native-ui-kit';
import {useEffect, useEffectEvent, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {getStoreType, StoreTypeKeys} from '@/data/storeTypes/storeTypes';
import {getSplitClient} from '@/modules/core/featureFlags/getSplitClient';
import {initAnalytics} from '@/modules/Auth/session/initAnalytics';
import {isAccountGone} from '@/modules/Auth/session/isAccountGone';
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
import {isManager} from '@/modules/core/tables/roles';
import {hideToast, showToast} from '@/modules/core/toast/toastHost';
import type {Account} from '@/platform/identity/types';
import {keyValueStorage} from '@/platform/keyValueStorage';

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
  const {user, store, stores, storeType, userType} = session;
  const queryClient = useQueryClient();
  const prefetchStores = usePrefetchStores();
  const [progress, startLoading] = usePromisesProgress();
  const [attempt, setAttempt] = useState(0);
  const [failedAttempt, setFailedAttempt] = useState<number>();
  const storeTypes = useQuery({...storeTypesQuery(country.id ?? 0), enabled: country.id !== undefined});

  const needsUser = !user && country.id !== undefined;
  // An empty list is the answer for a new user; no list means that nobody has asked yet.
  const needsStores = user !== null && !store && stores?.length !== 0;
  // Employees of a restaurant do, and the types say what is one.
  const mayStartOnTables = !isManager(userType) && (!storeType || storeType.icon === StoreTypeKeys.restaurant);

  const endWithoutUser = async () => {
    await endSession().catch(() => {});
    showToast(t('errors.unknownError'), {
      type: 'danger',
      duration: 10_000,
      onPress: hideToast,
      // It stands above the buttons of the welcome screen.
      data: {containerStyle: {marginBottom: resPx(112)}},
    });
  };

  const startUser = useEffectEvent(async () => {
    try {
      return await loadUser(account, country);
    } catch (error) {
      if (isAccountGone(error)) await endWithoutUser();
      throw error;
    }
  });

  const takeUser = useEffectEvent(({userValidated, signInMethod, currentCountry}: LoadedUser) => {
    setSignInMethod(signInMethod);
    session.setUser(userValidated);
    if (currentCountry) setCountry(currentCountry);
  });

  const startStores = useEffectEvent((userId: string) => {
    const loading = prefetchStores(userId);
    const flags = loading.then(async ({length}) => {
      // The steps to a first store go by the flags; without an answer they are as if all were off.
      if (length === 0)
        await getSplitClient(userId)
          .ready()
          .catch(() => {});
    });
    return startLoading([loading, keyValueStorage.getItem(STORAGE_KEYS.selectedStore), flags]);
  });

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
    if (!needsUser) return;
    return follow(
      startUser(),
      (loaded) => takeUser(loaded),
      () => setFailedAttempt(attempt),
    );
  }, [needsUser, attempt]);

  useEffect(() => {
    if (!user || !needsStores) return;
    return follow(
      startStores(user.id),
      ([loadedStores, storedSelection]) => takeStores(user, loadedStores, storedSelection),
      () => setFailedAttempt(attempt),
    );
  }, [user, needsStores, attempt]);

  return {
    isLoading: !user || needsStores,
    areTypesLoading: mayStartOnTables && storeTypes.isLoading && storeTypes.failureCount === 0,
    progress,
    storesCount: stores?.length ?? 0,
    user,
    store,
    hasFailed: failedAttempt === attempt,
    retry() {
      // A request that hangs would be waited for once more.
      void queryClient.cancelQueries({queryKey: ['get-stores']});
      setAttempt(attempt + 1);
    },
  };
}
