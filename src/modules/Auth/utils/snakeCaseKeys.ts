const snakeCase = (key: string) =>
  key
    .replace(/([a-z\d])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .toLowerCase();

const convert = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(convert);
  return typeof value === 'object' && value !== null ? snakeCaseKeys(value) : value;
};

/** Turns every key of a record into snake_case, at any depth and inside lists too. */
export const snakeCaseKeys = (record: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [snakeCase(key), convert(value)]));
