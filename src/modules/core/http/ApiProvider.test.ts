import {inspect} from 'node:util';
import axios, {AxiosError, type InternalAxiosRequestConfig} from 'axios';
import {identity} from '@/platform/identity';
import {protectedStorage} from '@/platform/protectedStorage';
import {signIn} from '@/testing/identity';
import {ApiProvider} from './ApiProvider';

let renewals = 0;
const askForToken = jest
  .spyOn(identity, 'getToken')
  .mockImplementation(async () => `token ${++renewals} of ${identity.currentAccount()?.uid}`);

const getStoredToken = () => protectedStorage.get('user-token');

/** A client whose requests get these statuses, one after the other; 0 is a lost answer. */
function createApi(...statuses: number[]) {
  const requests: InternalAxiosRequestConfig[] = [];
  const adapter = async (config: InternalAxiosRequestConfig) => {
    requests.push({...config, headers: config.headers.concat()});
    const status = statuses.shift() ?? 200;
    if (status === 0) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    const response = {config, status, statusText: '', headers: {}, data: {}};
    if (status >= 400) throw new AxiosError('Refused', undefined, config, undefined, response);
    return response;
  };
  return {api: new ApiProvider({baseURL: 'https://core.test/v1/', adapter}), requests};
}

beforeEach(() => {
  signIn(null);
  renewals = 0;
  askForToken.mockClear();
  signIn('ana');
});
afterEach(() => jest.useRealTimers());

const usual = {Authorization: 'Bearer token 1 of ana', 'x-api-key': 'app-key', 'user-uid': 'ana'};

describe('what each verb sends', () => {
  const own = {'X-API-KEY': 'home-key'};
  const anyKey = {'Idempotency-Key': expect.stringMatching(/^[\da-f-]{36}$/)};
  const form = {'Content-Type': 'multipart/form-data'};

  it.each([
    {verb: 'get' as const, args: ['stores'], headers: usual},
    {verb: 'get' as const, args: ['/stores', {params: {page: 2}, headers: own}], headers: own, query: '?page=2'},
    {verb: 'post' as const, args: ['/stores', {a: 1}], headers: {...usual, ...anyKey}, body: '{"a":1}'},
    {
      verb: 'post' as const,
      args: ['stores', new FormData(), {headers: {...form, 'x-api-key': 'web-key'}, params: {page: 2}}],
      headers: {...usual, ...anyKey, 'x-api-key': 'web-key'},
      body: expect.any(FormData),
    },
    {verb: 'put' as const, args: ['/stores', [{a: 1}]], headers: {...usual, ...anyKey}, body: '[{"a":1}]'},
    {verb: 'patch' as const, args: ['/stores', {a: 1}], headers: {...usual, ...anyKey}, body: '{"a":1}'},
    {verb: 'delete' as const, args: ['/stores', ['s1']], headers: {...usual, ...anyKey}, body: '["s1"]'},
  ])('$verb $args', async ({verb, args, headers, query = '', body}) => {
    const {api, requests} = createApi();
    await (api[verb] as (...args: unknown[]) => Promise<unknown>)(...args);

    const [request] = requests;
    const {Accept, 'Content-Type': contentType, ...sent} = request!.headers.toJSON();
    expect(sent).toEqual(headers);
    expect(axios.getUri(request)).toBe(`https://core.test/v1/stores${query}`);
    expect(request!.data).toEqual(body);
  });

  it('asks for nothing but the key of the app while nobody is signed in', async () => {
    signIn(null);
    const {api, requests} = createApi();
    await api.get('https://elsewhere.test/file');

    expect(requests[0]!.headers.toJSON()).toEqual({Accept: expect.anything(), 'x-api-key': 'app-key'});
    expect(axios.getUri(requests[0])).toBe('https://elsewhere.test/file');
    expect(await getStoredToken()).toBeNull();
  });
});

describe('the token', () => {
  const sentToken = async () => {
    const {api, requests} = createApi();
    await api.get('/stores');
    return requests[0]!.headers.get('Authorization');
  };

  it('comes with the sign-in and is renewed once it is an hour old', async () => {
    jest.useFakeTimers({now: 0, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
    expect(await sentToken()).toBe('Bearer token 1 of ana');
    jest.setSystemTime(59 * 60_000);
    expect(await sentToken()).toBe('Bearer token 1 of ana');
    jest.setSystemTime(60 * 60_000);
    expect(await sentToken()).toBe('Bearer token 2 of ana');
    expect(askForToken.mock.calls).toEqual([[false], [true]]);
  });

  it('is asked for once by requests that start together', async () => {
    expect(await Promise.all([sentToken(), sentToken()])).toEqual(Array(2).fill('Bearer token 1 of ana'));
    expect(await sentToken()).toBe('Bearer token 1 of ana');
  });

  it('is renewed when the clock was ahead as it came', async () => {
    jest.useFakeTimers({now: 9 * 3_600_000, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
    await sentToken();
    jest.setSystemTime(0);
    expect(await sentToken()).toBe('Bearer token 2 of ana');
  });

  it('is renewed once when a back end refuses it, whatever its age', async () => {
    const {api, requests} = createApi(401, 200, 401, 401);
    await api.post('/stores', {name: 'Sol'});
    await expect(api.get('/stores')).rejects.toMatchObject({response: {status: 401}});

    expect(requests.map(({headers}) => headers.get('Authorization'))).toEqual(
      [1, 2, 2, 3].map((count) => `Bearer token ${count} of ana`),
    );
    expect(requests[1]!.data).toBe('{"name":"Sol"}');
    expect(requests[1]!.headers.get('Idempotency-Key')).toBe(requests[0]!.headers.get('Idempotency-Key'));
  });

  it('never outlives its account', async () => {
    await sentToken();
    signIn('ana');
    expect(await sentToken()).toBe('Bearer token 1 of ana');
    signIn('luis');
    expect(await sentToken()).toBe('Bearer token 2 of luis');
    signIn(null);
    expect(await sentToken()).toBeUndefined();
    expect(await getStoredToken()).toBeNull();

    signIn('ana');
    askForToken.mockImplementationOnce(async () => {
      signIn('luis');
      return 'late token of ana';
    });
    await sentToken();
    expect(await sentToken()).toBe('Bearer token 3 of luis');
  });
});

it('leaves no token in an error, which may end up in a log', async () => {
  const {api, requests} = createApi(403);
  const error = await api.get('/stores').catch((failure) => failure);

  expect(requests[0]!.headers.get('Authorization')).toBe(usual.Authorization);
  expect(error.response.status).toBe(403);
  expect(inspect(error, {depth: Infinity})).not.toContain('token 1');
});

describe('a write that fails', () => {
  it('is sent three times under one key', async () => {
    const {api, requests} = createApi(0, 503, 0);
    await expect(api.post('/stores', {name: 'Sol'})).rejects.toThrow('Network Error');

    const keys = requests.map(({headers}) => headers.get('Idempotency-Key'));
    expect(keys).toEqual([keys[0], keys[0], keys[0]]);
    expect(requests.map(({data}) => data)).toEqual(Array(3).fill('{"name":"Sol"}'));

    await api.post('/stores', {name: 'Sol'});
    expect(requests[3]!.headers.get('Idempotency-Key')).not.toBe(keys[0]);
  });

  it.each([400, 409, 429])('is not sent again after a refusal with %s', async (status) => {
    const {api, requests} = createApi(status);
    await expect(api.post('/stores')).rejects.toMatchObject({response: {status}});
    expect(requests).toHaveLength(1);
  });
});
