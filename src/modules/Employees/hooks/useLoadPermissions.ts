import {useEffectEvent, useLayoutEffect} from 'react';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/commonsTreatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/SplitIOContextProvider';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {usePermissionsByStore} from '@/modules/Employees/hooks/usePermissionsByStore';

/**
 * Keeps the session's permissions: the ones that the back end lists, or all while nobody checks them.
 * Until a store's list is there the user holds none, so that no rights of another store carry over.
 */
export function useLoadPermissions() {
  const {setPermissions} = useStartingSession();
  const {data, isLoading, isFetched, failureCount} = usePermissionsByStore();
  const isVerifying = useSplitIO().splitState[SplitIOTreatmentNames.AppVerifyPermissions];
  const listed = data?.permissions;

  const update = useEffectEvent(() => setPermissions(isVerifying ? (listed ?? []) : Object.values(PERMISSIONS)));

  // Before anything is drawn, or tabs and buttons would come and go.
  useLayoutEffect(() => update(), [isVerifying, listed]);

  // Only the first try holds the app back: a later one must not take the open screens away.
  return {arePermissionsLoading: Boolean(isVerifying) && isLoading && !isFetched && failureCount === 0};
}
