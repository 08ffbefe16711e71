import {isOwnBackEnd} from './isOwnBackEnd';
import {reportError} from './reportError';

/** A request as a view writes it. */
export interface ViewRequestOptions {
  url?: string;
  method?: string;
  headers?: Record<string, string>;
  body?: BodyInit;
  /** How the answer is read. */
  responseType?: 'json' | 'text';
}

/** Rejects with the answer when it is a refusal. */
export async function sendViewRequest({url = '', method, headers, body, responseType = 'json'}: ViewRequestOptions) {
  if (!isOwnBackEnd(url)) {
    const error = new Error("A view may only send to the app's own servers");
    reportError(error);
    throw error;
  }
  const response = await fetch(url, {method, headers, body});
  if (!response.ok) {
    throw Object.assign(new Error(`Request failed with status [${response.status}]`), {response});
  }
  return response[responseType]() as Promise<unknown>;
}
