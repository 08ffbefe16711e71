/** Whom movements can be narrowed to; the texts of the filters use the same words. */
export const EntityType = {
  EMPLOYEES: 'employees',
  CLIENTS: 'clients',
  PROVIDERS: 'providers',
} as const;
export type EntityType = (typeof EntityType)[keyof typeof EntityType];
