import {TIMEOUT} from '@/modules/core/http/ApiConfig';
import {sendInTime} from '@/platform/shared/sendInTime';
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

/** Rejects with the answer when it is a refusal, in the form in which the app tells one from a lost answer. */
export async function sendViewRequest({url = '', method, headers, body, responseType = 'json'}: ViewRequestOptions) {
  if (!isOwnBackEnd(url)) {
    const error = new Error("A view may only send to the app's own servers");
    reportError(error);
    throw error;
  }
  return sendInTime(TIMEOUT, async (signal) => {
    const response = await fetch(url, {method, headers, body, signal});
    if (response.ok) return (await response[responseType]()) as unknown;
    const data: unknown = await response.json().catch(() => undefined);
    throw Object.assign(new Error(`Request failed with status [${response.status}]`), {
      isAxiosError: true,
      response: Object.assign(response, {data}),
    });
  });
}
