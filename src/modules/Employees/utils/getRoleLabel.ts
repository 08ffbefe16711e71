import {ROLE} from '@/modules/core/tables/roles';

export type RoleLabel = 'admin' | 'seller' | 'cook' | 'delivery' | 'none';

const DELIVERY = 7;

const LABELS: Record<number, RoleLabel | undefined> = {
  [ROLE.ADMIN]: 'admin',
  [ROLE.EMPLOYEE_LIMITED]: 'seller',
  [ROLE.COOK]: 'cook',
  [DELIVERY]: 'delivery',
};

/** Names the roles that an employee can be given. */
export const getRoleLabel = (role: number) => LABELS[role] ?? 'none';
