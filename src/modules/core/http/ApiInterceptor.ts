import {isAxiosError, type AxiosInstance, type AxiosResponse} from 'axios';

/** The place for what concerns every answer. */
export class ApiInterceptor {
  private static instance?: ApiInterceptor;

  static getInstance() {
    return (ApiInterceptor.instance ??= new ApiInterceptor());
  }

  initInterceptor(client: AxiosInstance) {
    client.interceptors.response.use(this.interceptorResponse, this.interceptorError);
  }

  interceptorResponse = (response: AxiosResponse) => response;

  /** Errors end up in logs and reports, so they let go of the request's headers and the token among them. */
  interceptorError = (error: unknown) => {
    if (isAxiosError(error)) {
      error.config?.headers.clear();
      delete error.request;
      delete error.response?.request;
    }
    return Promise.reject(error);
  };
}
