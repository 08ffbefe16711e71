import {useState} from 'react';
import {contacts} from '@/platform/contacts';
import type {PermissionAnswer} from '@/platform/permissions/types';

/** Whether the phone's contacts may be read. */
export function useContactsPermission() {
  /** Nothing until the user has answered. */
  const [permissionStatus, setPermissionStatus] = useState<PermissionAnswer>();

  const requestPermissions = async () => {
    const answer = await contacts.askForAccess().catch(() => 'denied' as const);
    setPermissionStatus(answer);
  };

  return {
    // On an iPhone the user may share only some contacts.
    hasPermission: permissionStatus === 'granted' || permissionStatus === 'limited',
    permissionStatus,
    requestPermissions,
  };
}
