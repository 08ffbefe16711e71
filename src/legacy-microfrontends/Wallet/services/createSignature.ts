import {hmac} from '@noble/hashes/hmac.js';
import {sha256} from '@noble/hashes/sha2.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

/**
 * Signs a request by its path, query included, and its body. The back end computes the same, so not a byte may change.
 * The digest is in script because browsers have theirs on secure pages only.
 */
export function createSignature({path, body, key}: {path: string; body: unknown; key: string}) {
  const text = JSON.stringify(sortMembers({data: body ?? {}, url: path}));
  return bytesToHex(hmac(sha256, utf8ToBytes(key), utf8ToBytes(text)));
}

/** Empty members are left out; lists stay as they are, with the records in them. */
function sortMembers(value: unknown): unknown {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, member]) => member !== null && member !== undefined)
      .sort(([one], [other]) => (one < other ? -1 : 1))
      .map(([name, member]) => [name, sortMembers(member)]),
  );
}
