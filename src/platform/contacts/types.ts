import type {PermissionAnswer} from '@/platform/permissions/types';

export interface DeviceContact {
  id: string;
  displayName?: string;
  givenName?: string;
  phoneNumbers: string[];
}

export interface Contacts {
  /** Asks the user, unless he has answered before. */
  askForAccess(): Promise<PermissionAnswer>;
  /** The whole contact book; in a browser that has one, those that the user chooses from it. */
  getAll(): Promise<DeviceContact[]>;
}
