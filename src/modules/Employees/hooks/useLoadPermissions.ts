import {useEffect, useEffectEvent, useLayoutEffect, useState} from 'react';
import {AppFlagNames} from '@/modules/core/featureFlags/commonsTreatmentNames';
import {useAppFlags} from '@/modules/core/featureFlags/SplitIOContextProvider';
import {isRefused} from '@/modules/core/http/readStatus';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {ROLE} from '@/modules/core/tables/roles';
import {useLeaveLostStore} from '@/modules/Employees/hooks/useLeaveLostStore';
import {usePermissionsByStore} from '@/modules/Employees/hooks/usePermissionsByStore';

const ALL = Object.values(PERMISSIONS);
const NONE: string[] = [];

const ASK_AGAIN_AFTER = 15_000;

/**
 * Keeps the session's permissions: the ones that the back end lists, or all when nobody checks them.
 * Until a store's list is there its owner holds all and anybody else none, so that no rights of another store carry over.
 */
export function useLoadPermissions() {
  const {store, userType, permissions, setPermissions} = useStartingSession();
  const {data, isLoading, isError, error, errorUpdatedAt, failureCount, refetch} = usePermissionsByStore();
  const isVerifying = useAppFlags().splitState[AppFlagNames.AppVerifyPermissions] ?? true;
  const withoutList = userType === ROLE.OWNER ? ALL : NONE;
  // Who is refused has left the store, and the list from before no longer counts.
  const list = isRefused(error) ? undefined : data?.permissions;
  const granted = isVerifying ? (list ?? withoutList) : ALL;
  useLeaveLostStore({storeId: store?.id, error});
  const isWaiting = isVerifying && isLoading && failureCount === 0 && userType !== ROLE.OWNER;

  const update = useEffectEvent(() => setPermissions(granted));

  // Before anything is drawn, or tabs and buttons would come and go.
  useLayoutEffect(() => update(), [granted]);

  useEffect(() => {
    if (!isError) return;
    const timer = setTimeout(refetch, ASK_AGAIN_AFTER);
    return () => clearTimeout(timer);
  }, [isError, errorUpdatedAt, refetch]);

  // A store opens with the tabs that its list allows, and stays open when the list is asked for again.
  const [readyStoreId, setReadyStoreId] = useState<string>();
  if (readyStoreId !== store?.id && permissions === granted && !isWaiting) setReadyStoreId(store?.id);

  return {arePermissionsLoading: readyStoreId !== store?.id};
}
