import type {RoleLabel} from './utils/getRoleLabel';

export type StatusLabel = 'active' | 'pending' | 'none';

export interface StoreEmployee {
  /** Absent until the employee is saved. */
  id?: string;
  userId?: string;
  name: string;
  /** With the country's dial code. */
  phone: string;
  phoneCode?: string;
  numberPhone?: string;
  role: number;
  status?: number;
  permissions: string[];
  tipPercentage?: number;
  enabled?: boolean;
  roleLabel?: RoleLabel;
  statusLabel?: StatusLabel;
}

/** The rights that the back end gives to each role, by the role's number, until the owner decides otherwise. */
export type RolePermissionDefaults = Record<string, {name: RoleLabel; permissions: string[]}>;

/** One group of the rights that an owner can give in a store. */
export interface PermissionSection {
  id: string;
  /** Whether the rights of the group can be changed. */
  editionEnable: boolean;
  /** Whether the group starts open. */
  open: boolean;
  permissions: {id: string}[];
}
