/**
 * Scripts and data written as an address would run with the rights of the app, the others reach files or single parts
 * of apps.
 */
const UNSAFE = ['javascript:', 'vbscript:', 'data:', 'blob:', 'file:', 'content:', 'intent:', 'android-app:'];

/** An address without a scheme is not safe either: a browser takes it for a part of the app's own page. */
export function isSafeLink(link: string) {
  try {
    return !UNSAFE.includes(new URL(link).protocol);
  } catch {
    return false;
  }
}
