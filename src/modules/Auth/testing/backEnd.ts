import axios, {AxiosError, type InternalAxiosRequestConfig} from 'axios';

interface Answer {
  /** 0 is a lost connection. */
  status?: number;
  data?: unknown;
}

let answers: Record<string, Answer[]> = {};
let requests: {address: string; body: unknown; headers: Record<string, unknown>}[] = [];

/** Sets what requests such as "GET /core/users" get, one answer after the other; the last one stays. */
export function startBackEnd(next: Record<string, Answer[]>) {
  answers = next;
  requests = [];
}

export const sentTo = (address: string) => requests.filter((request) => request.address === address);

// Clients copy this when they are made, so a test imports this file first.
axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
  const address = `${config.method?.toUpperCase()} ${axios.getUri(config)}`;
  requests.push({address, body: config.data && JSON.parse(config.data), headers: config.headers.toJSON()});

  const queue = answers[address] ?? [];
  const {status = 200, data} = (queue.length > 1 ? queue.shift() : queue[0]) ?? {status: 404};
  if (status === 0) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);

  const response = {config, status, statusText: '', headers: {}, data};
  if (status < 400) return response;
  throw new AxiosError(`Request failed with status code ${status}`, undefined, config, undefined, response);
};
