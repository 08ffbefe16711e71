import type {AxiosInstance, AxiosRequestConfig, CreateAxiosDefaults} from 'axios';
import {random} from '@/platform/random';
import {ApiConfig, type RequestHeaders} from './ApiConfig';
import {ApiInterceptor} from './ApiInterceptor';
import {checkKey, type WriteOptions} from './writeKey';

// A write whose answer is lost is sent again under the same key, by which the back end knows it.
const addWriteHeaders = ({key, headers}: WriteOptions & {headers?: RequestHeaders}) =>
  ApiConfig.addHeaders({'Idempotency-Key': checkKey(key) ?? random.uuid(), ...headers});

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
  async post<Data = unknown>(path: string, body?: unknown, options: WriteOptions & {headers?: RequestHeaders} = {}) {
    return this.instance.post<Data>(path, body, {headers: await addWriteHeaders(options)});
  }

  async put<Data = unknown>(path: string, body?: unknown, options: WriteOptions = {}) {
    return this.instance.put<Data>(path, body, {headers: await addWriteHeaders(options)});
  }

  async patch<Data = unknown>(path: string, body?: unknown, options: WriteOptions = {}) {
    return this.instance.patch<Data>(path, body, {headers: await addWriteHeaders(options)});
  }

  async delete<Data = unknown>(path: string, body?: unknown, options: WriteOptions = {}) {
    return this.instance.delete<Data>(path, {headers: await addWriteHeaders(options), data: body});
  }
}
