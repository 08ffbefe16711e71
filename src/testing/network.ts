import type {AxiosError as AxiosErrorType, AxiosStatic, InternalAxiosRequestConfig} from 'axios';
import {createListeners} from '@/platform/shared/createListeners';
import {reportProblem} from './problems';

export interface SentRequest {
  /** Method and path, such as "GET /core/users"; of another server, its whole address. */
  address: string;
  headers: Record<string, string>;
  body: unknown;
}

/** Answers a request, or throws where the connection breaks. */
type Answer = (request: SentRequest, init: RequestInit) => Response | Promise<Response>;

/** The requests of this test file. */
export const network = {
  answer: undefined as Answer | undefined,
  sent: [] as SentRequest[],
  running: 0,
  /** Requests whose answers the test holds back. */
  held: new Set<unknown>(),
};

interface Connection {
  isConnected: boolean;
}

let connection: Connection = {isConnected: true};
const connectionListeners = createListeners<Connection>();

export function setConnected(isConnected: boolean) {
  connection = {isConnected};
  connectionListeners.notify(connection);
}

/** Takes the place of the phone's own view of the connection. */
export const netInfo = {
  fetch: async () => connection,
  addEventListener(listener: (state: Connection) => void) {
    listener(connection);
    return connectionListeners.add(listener);
  },
};

interface ScriptedAnswer {
  /** 0 breaks the connection. */
  status?: number;
  /** A promise holds the answer back. */
  data?: unknown;
}

let script: Record<string, ScriptedAnswer[]> = {};
/** Of the test before: a request that outlives its test must not fail the next one. */
let endedScript: typeof script = {};

/**
 * Answers requests such as "GET /core/users" in place of the back end, one answer after the other; the last one stays.
 * It ends with the test.
 */
export function answerWith(answers: typeof script) {
  script = Object.fromEntries(Object.entries(answers).map(([address, queue]) => [address, [...queue]]));
}

export function forgetRequests() {
  endedScript = script;
  script = {};
  network.sent = [];
  network.held.clear();
}

async function answerByScript({address}: SentRequest) {
  const queue = script[address] ?? (network.answer ? undefined : endedScript[address]);
  if (!queue) return;
  const {status = 200, data: promised} = (queue.length > 1 ? queue.shift() : queue[0]) ?? {};
  if (promised instanceof Promise) network.held.add(promised);
  const data = await promised;
  network.held.delete(promised);
  if (status === 0) throw new TypeError('Network request failed');
  return new Response(data === undefined ? null : JSON.stringify(data), {status});
}

export const sentTo = (address: string) => network.sent.filter((request) => request.address === address);

const readBody = (body: unknown) => {
  if (typeof body !== 'string') return body;
  try {
    return JSON.parse(body) as unknown;
  } catch {
    return body;
  }
};

async function send(url: string, init: RequestInit) {
  const headers = Object.fromEntries(new Headers(init.headers).entries());
  const path = url.replace(/^http:\/\/localhost:8080(?=\/)/, '');
  const request = {address: `${init.method ?? 'GET'} ${path}`, headers, body: readBody(init.body)};
  network.sent.push(request);
  if (!connection.isConnected) throw new TypeError('Network request failed');
  const scripted = await answerByScript(request);
  if (scripted) return scripted;
  if (!network.answer || !path.startsWith('/')) {
    reportProblem(`Nobody answers ${request.address}`);
    throw new TypeError('Network request failed');
  }

  network.running += 1;
  try {
    return await network.answer(request, init);
  } finally {
    network.running -= 1;
  }
}

/** Takes the place of `fetch`. */
export const fetchInTest = (address: RequestInfo | URL, init: RequestInit = {}) => send(String(address), init);

/** Takes the place of what axios sends with. */
export const createAdapter = (axios: AxiosStatic) => async (config: InternalAxiosRequestConfig) => {
  const {AxiosError} = axios as unknown as {AxiosError: typeof AxiosErrorType};
  const response = await send(axios.getUri(config), {
    method: config.method?.toUpperCase(),
    headers: config.headers.toJSON() as Record<string, string>,
    body: config.data,
  }).catch((error: Error) => {
    throw new AxiosError(error.message, AxiosError.ERR_NETWORK, config);
  });

  const {ok, status, statusText} = response;
  const answer = {config, status, statusText, headers: {}, data: await response.text()};
  if (ok) return answer;
  throw new AxiosError(`Request failed with status code ${status}`, undefined, config, undefined, answer);
};
