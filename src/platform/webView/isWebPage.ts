/** Whether an address is that of a web page. A script written as an address would run with the rights of the app. */
export function isWebPage(address: string) {
  try {
    return ['https:', 'http:'].includes(new URL(address).protocol);
  } catch {
    return false;
  }
}
