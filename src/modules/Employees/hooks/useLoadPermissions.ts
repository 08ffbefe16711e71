import {useEffect, useEffectEvent} from 'react';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/commonsTreatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/SplitIOContextProvider';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {usePermissionsByStore} from '@/modules/Employees/hooks/usePermissionsByStore';

/** Keeps the session's permissions: the ones that the back end lists, or all while nobody checks them. */
export function useLoadPermissions() {
  const {setPermissions} = useStartingSession();
  const {data} = usePermissionsByStore();
  const isVerifying = useSplitIO().splitState[SplitIOTreatmentNames.AppVerifyPermissions];
  const listed = data?.permissions;

  const update = useEffectEvent(() => {
    if (!isVerifying) setPermissions(Object.values(PERMISSIONS));
    else if (listed?.length) setPermissions(listed);
  });

  useEffect(() => update(), [isVerifying, listed]);
}
