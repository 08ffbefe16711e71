import {isRefused, isRefusedFor} from '@/modules/core/http/readStatus';
import {sendViewRequest, type ViewRequestOptions} from '../services/sendViewRequest';

type Callback = (result: unknown, json: unknown) => unknown;

export interface FetchOptions extends ViewRequestOptions {
  /** Sent as JSON in place of `body`, and handed to the callbacks. */
  json?: unknown;
  onSuccess?: Callback;
  onError?: Callback;
  /** In place of `onError`, by the code of the refusal; "NO_ANSWER" is for what may have been done all the same. */
  onErrorCode?: Record<string, Callback>;
  /** For a request that saves: something new, which must not be stored twice, or a record that others change too. */
  write?: 'create' | 'change';
  /** The record of a change, as the user saw it. */
  before?: {id: string};
  /** In place of `onSuccess` when an earlier version is stored, which a toast has said. */
  onAlreadyStored?: Callback;
}

/** Sends the request of a view. It never rejects, and gives false when it has failed. */
export async function fetchForView(options: FetchOptions) {
  const {json, onSuccess} = options;
  try {
    const answer = await sendJson(options);
    await onSuccess?.(answer, json);
    return true;
  } catch (error) {
    await handleError(options, error);
    return false;
  }
}

export function sendJson({url, method, headers, json, body, responseType}: FetchOptions) {
  const content =
    json === undefined
      ? {headers, body}
      : {headers: {...headers, 'Content-Type': 'application/json'}, body: JSON.stringify(json)};
  return sendViewRequest({url, method, responseType, ...content});
}

export function handleError({json, onError, onErrorCode = {}}: FetchOptions, error: unknown) {
  const isReason = (code: string) => (code === 'NO_ANSWER' ? !isRefused(error) : isRefusedFor(code, error));
  const code = Object.keys(onErrorCode).find(isReason);
  return (code ? onErrorCode[code] : onError)?.(error, json);
}
