import {sendViewRequest, type ViewRequestOptions} from '../services/sendViewRequest';

interface FetchOptions extends ViewRequestOptions {
  /** Sent as JSON in place of `body`, and handed to both callbacks. */
  json?: unknown;
  onSuccess?: (result: unknown, json: unknown) => unknown;
  onError?: (error: unknown, json: unknown) => unknown;
}

/** Sends the request of a view. It never rejects, and gives false when it has failed. */
export async function fetchForView({json, headers, body, onSuccess, onError, ...request}: FetchOptions) {
  const content = json === undefined ? {headers, body} : {headers: asJson(headers), body: JSON.stringify(json)};
  try {
    const result = await sendViewRequest({...request, ...content});
    await onSuccess?.(result, json);
    return true;
  } catch (error) {
    await onError?.(error, json);
    return false;
  }
}

const asJson = (headers?: Record<string, string>) => ({...headers, 'Content-Type': 'application/json'});
