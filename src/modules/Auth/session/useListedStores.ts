import {useQuery} from '@tanstack/react-query';
import {useEffect, useEffectEvent} from 'react';
import {getStoreType} from '@/data/storeTypes/storeTypes';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {isOfLastRun} from '@/modules/core/query/queryClient';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import type {Store} from '@/modules/core/stores/Store';
import {useSelectStore} from '@/modules/Stores/hooks/useSelectStore';
import {sessionStoresQuery} from './sessionQueries';

/**
 * Asks which stores the user has by now, where the app has opened with those that the device keeps. The open one may
 * have changed on another phone, and so may the user's role there.
 */
export function useListedStores() {
  const {country} = useGlobalContext();
  const session = useStartingSession();
  const {user, store, stores} = session;
  const {leaveLostStore} = useSelectStore();
  const query = useQuery({
    ...sessionStoresQuery(user?.id ?? ''),
    enabled: (known) => Boolean(store) && isOfLastRun(known),
  });

  const followStores = useEffectEvent((listed: Store[]) => {
    if (!store || listed === stores) return;
    const present = listed.find(({id}) => id === store.id);
    if (!present) return leaveLostStore();
    session.setStores(listed);
    session.setUserType(present.userType);
    session.replaceStore(store.id, {store: present, storeType: getStoreType(present, country) ?? null});
  });
  useEffect(() => {
    if (query.data) followStores(query.data);
  }, [query.data]);

  return query;
}
