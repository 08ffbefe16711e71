import {isAxiosError, type AxiosInstance, type AxiosResponse} from 'axios';
import {ApiConfig} from './ApiConfig';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The back end has refused the token of this request once already. */
    hasFreshToken?: boolean;
  }
}

/** Sends a request once more whose token was refused: by the phone's clock it may have been good for hours yet. */
const retryWithFreshToken = (client: AxiosInstance) => async (error: unknown) => {
  const request = isAxiosError(error) && error.response?.status === 401 ? error.config : undefined;
  // Reports are authorized by the app's key, and the user's token has a header of its own.
  const header = request?.headers.has('x-api-key') ? 'Authorization' : 'x-user-token';
  const value = String(request?.headers.get(header) ?? '');
  const refused = value.replace('Bearer ', '');
  if (!request || !refused || request.hasFreshToken) throw error;

  // The identity service knows whether the account is still there, and ends the session if it isn't.
  const token = await ApiConfig.getToken(refused);
  if (!token) throw error;
  request.headers.set(header, value.replace(refused, token));
  return client.request({...request, hasFreshToken: true});
};

/** The place for what concerns every answer. */
export class ApiInterceptor {
  private static instance?: ApiInterceptor;

  static getInstance() {
    return (ApiInterceptor.instance ??= new ApiInterceptor());
  }

  initInterceptor(client: AxiosInstance) {
    client.interceptors.response.use(undefined, retryWithFreshToken(client));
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
