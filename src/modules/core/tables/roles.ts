import {numericEnum, type NumberOf} from './numericEnum';

/** What a user is in a store. There is no 5. */
export const ROLE = numericEnum({
  OWNER: 1,
  ADMIN: 2,
  EMPLOYEE: 3,
  EMPLOYEE_LIMITED: 4,
  COOK: 6,
});
export type ROLE = NumberOf<typeof ROLE>;

const restrictions = numericEnum({
  NONE: 1,
  ALL: 2,
  OWN_TRANSACTIONS: 3,
  READ_PRODUCTS: 4,
  CREATE_PRODUCTS: 5,
  READ_CONTACTS: 6,
  CREATE_CONTACTS: 7,
  DELETE_STORE: 8,
  EDIT_EMPLOYEE: 9,
  MESSAGE_CARD: 10,
  EDIT_STORE: 11,
});
export type RESTRICTION = NumberOf<typeof restrictions>;

export const RESTRICTION = {...restrictions, _SIZE: 11} as const;

export const ADMINRESTRICTIONS: RESTRICTION[] = [RESTRICTION.DELETE_STORE];

export const EMPLOYEERESTRICTIONS = [
  ...ADMINRESTRICTIONS,
  RESTRICTION.EDIT_EMPLOYEE,
  RESTRICTION.EDIT_STORE,
  RESTRICTION.MESSAGE_CARD,
];

export const EMPLOYEELIMITEDRESTRICTIONS = [
  ...EMPLOYEERESTRICTIONS,
  RESTRICTION.OWN_TRANSACTIONS,
  RESTRICTION.READ_PRODUCTS,
  RESTRICTION.CREATE_PRODUCTS,
  RESTRICTION.READ_CONTACTS,
  RESTRICTION.CREATE_CONTACTS,
];

export const ROLE_MAP = new Map<number, {name: string; defaultRestrictions: RESTRICTION[]}>([
  [ROLE.OWNER, {name: 'owner', defaultRestrictions: [RESTRICTION.NONE]}],
  [ROLE.ADMIN, {name: 'administrator', defaultRestrictions: ADMINRESTRICTIONS}],
  [ROLE.EMPLOYEE, {name: 'employee', defaultRestrictions: EMPLOYEERESTRICTIONS}],
  [ROLE.EMPLOYEE_LIMITED, {name: 'seller', defaultRestrictions: EMPLOYEELIMITEDRESTRICTIONS}],
  [ROLE.COOK, {name: 'cook', defaultRestrictions: EMPLOYEELIMITEDRESTRICTIONS}],
]);

/** Owner and administrators choose who works in a store, and see its money. */
export const isManager = (role: number | null) => role === ROLE.OWNER || role === ROLE.ADMIN;
