/** What the app has written since the page was opened, by path. */
export const browserFiles = new Map<string, Blob>();

/** Reads one of those files, given as a path or a "file://" address, or anything that the browser can fetch. */
export async function readFile(address: string) {
  const stored = browserFiles.get(address.replace(/^file:\/\//, ''));
  return stored ?? (await fetch(address)).blob();
}

export function saveFile(content: Blob, name: string) {
  const address = URL.createObjectURL(content);
  Object.assign(document.createElement('a'), {href: address, download: name}).click();
  // The browser reads the address only after the click has returned.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
}
