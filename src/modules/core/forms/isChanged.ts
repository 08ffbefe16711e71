const toText = (value: unknown) => String(value || '').trim();

/** Whether a form holds something else than before. An emptied field is as good as one that nobody has filled in. */
export function isChanged(values: object, before: object = {}) {
  const earlier = new Map<string, unknown>(Object.entries(before));
  return Object.entries(values).some(([name, value]) => toText(value) !== toText(earlier.get(name)));
}
