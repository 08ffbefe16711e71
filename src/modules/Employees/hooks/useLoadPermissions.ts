import {useEffect, useEffectEvent, useState} from 'react';
import {getSplitClient} from '@/modules/Auth/session/getSplitClient';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {usePermissionsByStore} from '@/modules/Employees/hooks/usePermissionsByStore';
import {device} from '@/platform/device';

/** Whether permissions are checked for this user; false until the flags are loaded. */
function useIsVerifyingPermissions() {
  const {user, store} = useStartingSession();
  const {country} = useGlobalContext();
  const [isVerifying, setIsVerifying] = useState(false);
  const userId = user?.id;

  const readFlag = useEffectEvent(() => {
    const treatment = getSplitClient(userId).getTreatment('app_verify_permissions', {
      country: country.id ?? 1,
      userID: userId,
      appVersion: device.appVersion,
      platform: device.platformName,
      storeType: store?.storeTypeId,
    });
    setIsVerifying(treatment === 'on');
  });

  useEffect(() => (userId ? getSplitClient(userId).onReady(() => readFlag()) : undefined), [userId]);

  return isVerifying;
}

/** Keeps the session's permissions: the ones that the back end lists, or all while nobody checks them. */
export function useLoadPermissions() {
  const {setPermissions} = useStartingSession();
  const {data} = usePermissionsByStore();
  const isVerifying = useIsVerifyingPermissions();
  const listed = data?.permissions;

  const update = useEffectEvent(() => {
    if (!isVerifying) setPermissions(Object.values(PERMISSIONS));
    else if (listed?.length) setPermissions(listed);
  });

  useEffect(() => update(), [isVerifying, listed]);
}
