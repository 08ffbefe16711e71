import type {AxiosInstance, AxiosResponse} from 'axios';

/** The place for what concerns every answer; today they pass as they are. */
export class ApiInterceptor {
  private static instance?: ApiInterceptor;

  static getInstance() {
    return (ApiInterceptor.instance ??= new ApiInterceptor());
  }

  initInterceptor(client: AxiosInstance) {
    client.interceptors.response.use(this.interceptorResponse, this.interceptorError);
  }

  interceptorResponse = (response: AxiosResponse) => response;

  interceptorError = (error: unknown) => Promise.reject(error);
}
