function toText(value: unknown): string {
  if (Array.isArray(value)) return value.map(toText).join();
  return value && typeof value === 'object' ? JSON.stringify(value) : String(value || '').trim();
}

/**
 * Whether a form holds something else than before. Unlike in `isDirty`, the space that a keyboard adds to a word is no
 * change, and an emptied field is as good as one that nobody has filled in.
 */
export function isChanged(values: object, before: object = {}) {
  const earlier = new Map<string, unknown>(Object.entries(before));
  return Object.entries(values).some(([name, value]) => toText(value) !== toText(earlier.get(name)));
}
