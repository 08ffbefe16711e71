import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {ROLE} from '@/modules/core/tables/roles';

const everything = Object.values(PERMISSIONS);

const sellerPermissions: PERMISSIONS[] = [
  'CREATE_SALES_AND_SPENCES',
  'OPEN_TABLES',
  'CLOSE_TABLES',
  'ADD_TIP',
  'ADD_DISCOUNTS',
  'CREATE_CLIENTS_AND_PROVIDERS',
  'SHOW_INVENTORY',
];

/** What somebody may do in a store until the owner decides otherwise. */
export const defaultPermissions = (role: number): PERMISSIONS[] => {
  if (role === ROLE.OWNER) return everything;
  if (role === ROLE.ADMIN || role === ROLE.EMPLOYEE) return everything.filter((key) => key !== 'SHOW_BUSINESS_INFO');
  return sellerPermissions;
};

/** The roles that can be given to an employee, with their defaults. */
export const grantableRoles = {
  [ROLE.ADMIN]: {name: 'admin', permissions: defaultPermissions(ROLE.ADMIN)},
  [ROLE.EMPLOYEE_LIMITED]: {name: 'seller', permissions: defaultPermissions(ROLE.EMPLOYEE_LIMITED)},
};

const section = (id: string, permissions: PERMISSIONS[], open = false) => ({
  id,
  editionEnable: true,
  open,
  permissions: permissions.map((permission) => ({id: permission})),
});

/** The list with check boxes in which an owner chooses an employee's rights. */
export function getPermissionSections(isRestaurant: boolean) {
  return [
    section('SALES_AND_EXPENSES', ['CREATE_SALES_AND_SPENCES', 'MODIFY_OR_DELETE_SALES_AND_SPENCES'], true),
    ...(isRestaurant
      ? [section('TABLES', ['OPEN_TABLES', 'CLOSE_TABLES', 'ADD_TIP', 'ADD_DISCOUNTS', 'MODIFY_SALES_PRICE'])]
      : []),
    section('BOXES', ['OPEN_BOX', 'CLOSE_BOX', 'REPORT_BOX']),
    section('INVENTORY', [
      'SHOW_INVENTORY',
      'CREATE_PRODUCTS_AND_INGREDIENTS',
      'MODIFY_OR_DELETE_PRODUCTS_AND_INGREDIENTS',
    ]),
    section('REPORTS', ['DOWNLOAD_INVENTORY_REPORT', 'DOWNLOAD_MOVEMENTS_REPORTS', 'DOWNLOAD_BALANCE_REPORT']),
    section('CLIENTS_AND_PROVIDERS', ['CREATE_CLIENTS_AND_PROVIDERS', 'MODIFY_OR_DELETE_CLIENTS_AND_PROVIDERS']),
    section('SETTINGS', ['SHOW_BUSINESS_INFO']),
  ];
}
