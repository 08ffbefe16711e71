import {ROLE, ROLE_MAP} from '@/modules/core/tables/roles';

/** The roles that a person is shown or given by name; a cook has none of these. */
export const roleMap = new Map([...ROLE_MAP].filter(([id]) => id !== ROLE.COOK));

export const userTypes = [...roleMap].map(([id, {name}]) => ({id, name}));
