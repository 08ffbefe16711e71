/** What was stored as JSON text; null where there is none or it was damaged. */
export function readStored<Value>(text: string | null): Value | null {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}
