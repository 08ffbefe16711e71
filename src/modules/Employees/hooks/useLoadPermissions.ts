import {useEffectEvent, useLayoutEffect, useState} from 'react';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/commonsTreatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/SplitIOContextProvider';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {usePermissionsByStore} from '@/modules/Employees/hooks/usePermissionsByStore';

const ALL = Object.values(PERMISSIONS);
const NONE: string[] = [];

/**
 * Keeps the session's permissions: the ones that the back end lists, or all while nobody checks them.
 * Until a store's list is there the user holds none, so that no rights of another store carry over.
 */
export function useLoadPermissions() {
  const {store, permissions, setPermissions} = useStartingSession();
  const {data, isLoading, failureCount} = usePermissionsByStore();
  const isVerifying = Boolean(useSplitIO().splitState[SplitIOTreatmentNames.AppVerifyPermissions]);
  const granted = isVerifying ? (data?.permissions ?? NONE) : ALL;
  const isWaiting = isVerifying && isLoading && failureCount === 0;

  const update = useEffectEvent(() => setPermissions(granted));

  // Before anything is drawn, or tabs and buttons would come and go.
  useLayoutEffect(() => update(), [granted]);

  // A store opens with the tabs that its list allows, and stays open when the list is asked for again.
  const [readyStoreId, setReadyStoreId] = useState<string>();
  if (readyStoreId !== store?.id && permissions === granted && !isWaiting) setReadyStoreId(store?.id);

  return {arePermissionsLoading: readyStoreId !== store?.id};
}
