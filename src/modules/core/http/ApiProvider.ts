import type {AxiosInstance, AxiosRequestConfig, CreateAxiosDefaults} from 'axios';
import {random} from '@/platform/random';
import {ApiConfig, type RequestHeaders} from './ApiConfig';
import {ApiInterceptor} from './ApiInterceptor';

// A write whose answer is lost is sent again under the same key, by which the back end knows it.
const addWriteHeaders = (headers?: RequestHeaders) =>
  ApiConfig.addHeaders({'Idempotency-Key': random.uuid(), ...headers});

/** The client for our own back ends; a repository holds one for each. */
export class ApiProvider {
  readonly instance: AxiosInstance;

  constructor(configuration: CreateAxiosDefaults = {}) {
    this.instance = ApiConfig.create(configuration);
    ApiInterceptor.getInstance().initInterceptor(this.instance);
  }

  /** Headers in the options replace the usual ones. */
  async get<Data = unknown>(path: string, options: AxiosRequestConfig = {}) {
    const headers = await ApiConfig.addHeaders();
    return this.instance.get<Data>(path, {headers, ...options});
  }

  /** Headers in the options are laid over the usual ones. */
  async post<Data = unknown>(path: string, body?: unknown, options: {headers?: RequestHeaders} = {}) {
    return this.instance.post<Data>(path, body, {headers: await addWriteHeaders(options.headers)});
  }

  async put<Data = unknown>(path: string, body?: unknown) {
    return this.instance.put<Data>(path, body, {headers: await addWriteHeaders()});
  }

  async patch<Data = unknown>(path: string, body?: unknown) {
    return this.instance.patch<Data>(path, body, {headers: await addWriteHeaders()});
  }

  async delete<Data = unknown>(path: string, body?: unknown) {
    return this.instance.delete<Data>(path, {headers: await addWriteHeaders(), data: body});
  }
}
