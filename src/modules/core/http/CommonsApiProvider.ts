import axios, {type AxiosInstance, type AxiosRequestConfig, type CreateAxiosDefaults} from 'axios';
import type {RequestHeaders} from './ApiConfig';
import {ApiInterceptor} from './ApiInterceptor';
import {checkKey, type WriteOptions} from './writeKey';

/** A client that sends the headers it is told to and none of the app's own. */
export class CommonsApiProvider {
  /** Open for request hooks, such as one that signs. */
  readonly instance: AxiosInstance;

  constructor(
    configuration: CreateAxiosDefaults,
    private getHeaders: () => Promise<RequestHeaders>,
  ) {
    this.instance = axios.create(configuration);
    ApiInterceptor.getInstance().initInterceptor(this.instance);
  }

  async get<Data = unknown>(path: string, options?: Pick<AxiosRequestConfig, 'params' | 'signal'>) {
    return this.instance.get<Data>(path, {...options, headers: await this.getHeaders()});
  }

  async post<Data = unknown>(path: string, body?: unknown, {key}: WriteOptions = {}) {
    const keyHeader = checkKey(key) && {'Idempotency-Key': key};
    return this.instance.post<Data>(path, body, {headers: {...(await this.getHeaders()), ...keyHeader}});
  }
}
