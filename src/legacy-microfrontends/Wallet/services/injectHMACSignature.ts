import type {CommonsApiProvider} from '@/modules/core/http/CommonsApiProvider';
import {createSignature} from './createSignature';

/** Signs every request of a client, which then goes to exactly the address that was signed. */
export function injectHMACSignature({instance}: CommonsApiProvider, key: string) {
  instance.interceptors.request.use((request) => {
    // It is sent once more, with a fresh token.
    if (request.headers.has('X-Hash-Signature')) return request;

    const {baseURL = '', url = '', params, data} = request;
    const address = `${baseURL.replace(/\/$/, '')}/${url.replace(/^\//, '')}${writeQuery(params)}`;
    const path = `/${address.replace(/^[^:]*:\/\//, '').replace(/^[^/]*\/?/, '')}`;

    request.headers.set('X-Hash-Signature', createSignature({path, body: data, key}));
    return {...request, url: address, baseURL: undefined, params: undefined};
  });
}

function writeQuery(params: Record<string, string | number | boolean | null | undefined> | null = {}) {
  const pairs = Object.entries(params ?? {}).flatMap(([name, value]) =>
    value === null || value === undefined ? [] : [`${encodeURIComponent(name)}=${encodeURIComponent(value)}`],
  );
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}
