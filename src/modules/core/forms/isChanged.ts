function toText(value: unknown) {
  const known = value || '';
  return typeof known === 'object' ? JSON.stringify(known) : String(known).trim();
}

/**
 * Whether a form holds something else than before. Unlike in `isDirty`, the space that a keyboard adds to a word is no
 * change, and an emptied field is as good as one that nobody has filled in.
 */
export function isChanged(values: object, before: object = {}) {
  const earlier = new Map<string, unknown>(Object.entries(before));
  return Object.entries(values).some(([name, value]) => toText(value) !== toText(earlier.get(name)));
}
