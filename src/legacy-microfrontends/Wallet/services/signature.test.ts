import type {AxiosRequestConfig} from 'axios';
import {CommonsApiProvider} from '@/modules/core/http/CommonsApiProvider';
import {createSignature} from './createSignature';
import {injectHMACSignature} from './injectHMACSignature';

const key = 'clave-de-prueba';

it.each([
  [
    '/orchestrator/users/props/firstTimes/u1',
    undefined,
    '5aed291af57ac6d6ec821ee53fb8585a1f1479f571cd9968ccc66a788614332e',
  ],
  [
    '/orchestrator/wallet/disbursements/generate-on-demand?storeId=s1',
    {storeId: 's1', userId: 'u1'},
    'b11919f533fda1f66f8192d476a3be936a7f666c2231ac4babefb85110c54fe9',
  ],
  ['/orchestrator/x', {B: 1, a: 2, 10: 3, 9: 4}, '363ac0590ef473f73289f75982ee81d10e9da5dda149a2fb019af22b2eb4dadb'],
])('signs %s as the back end does', (path, body, signature) => {
  expect(createSignature({path, body, key})).toBe(signature);
});

it('leaves out empty members and lets lists be', () => {
  const sign = (body: object) => createSignature({path: '/', body, key});
  expect(sign({b: 1, a: null, c: {z: 1, y: [{b: 2, a: 1}]}})).toBe(sign({c: {y: [{b: 2, a: 1}], z: 1}, b: 1}));
  expect(sign({y: [{b: 2, a: 1}]})).not.toBe(sign({y: [{a: 1, b: 2}]}));
});

it.each([
  ['http://host:80/api/', '/wallet', undefined, 'http://host:80/api/wallet', '/api/wallet'],
  ['/api', 'wallet?x=1', undefined, '/api/wallet?x=1', '/api/wallet?x=1'],
  [
    'https://host',
    'check',
    {date: '2024-01-31', none: null, timezone: 'America/Bogota'},
    'https://host/check?date=2024-01-31&timezone=America%2FBogota',
    '/check?date=2024-01-31&timezone=America%2FBogota',
  ],
])('sends %s and %s where the signature says', async (baseURL, url, params, address, path) => {
  const sent: AxiosRequestConfig[] = [];
  const adapter = async (config: AxiosRequestConfig) => {
    sent.push(config);
    return {data: null, status: 200, statusText: '', headers: {}, config: config as never};
  };
  const client = new CommonsApiProvider({baseURL, adapter}, async () => ({'X-API-KEY': 'app'}));
  injectHMACSignature(client, key);

  await client.get(url, {params});
  expect(sent[0]).toMatchObject({url: address, baseURL: undefined, params: undefined});
  expect(sent[0]?.headers).toMatchObject({
    'X-API-KEY': 'app',
    'X-Hash-Signature': createSignature({path, body: undefined, key}),
  });

  await client.instance.request(sent[0]!);
  expect(sent[1]?.url).toBe(address);
});
