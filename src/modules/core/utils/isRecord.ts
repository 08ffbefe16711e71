export type Fields = Record<string, unknown>;

/** Whether something holds named values, which a list doesn't. */
export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
