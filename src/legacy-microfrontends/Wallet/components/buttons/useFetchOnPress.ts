import {useRef, useState} from 'react';
import {call} from '../foundations/serverValues';

export interface FetchProps {
  url?: string;
  method?: string;
  headers?: Record<string, string>;
  /** Sent as JSON text, in place of `body`. */
  json?: unknown;
  body?: BodyInit;
  /** How the answer is read. */
  responseType?: 'json' | 'text';
  onLoading?: () => void;
  onSuccess?: (result: never) => void;
  onError?: (error: unknown) => void;
}

/** Takes the properties of the request out of a button's and sends it with `doFetch`, one at a time. */
export function useFetchOnPress<Props extends FetchProps>({
  url,
  method,
  headers,
  json,
  body,
  responseType,
  onLoading,
  onSuccess,
  onError,
  ...buttonProps
}: Props) {
  const [loading, setLoading] = useState(false);
  // The state only knows of a press once the button has been drawn again.
  const isRunning = useRef(false);

  const doFetch = async () => {
    if (isRunning.current) return;
    call(onLoading);
    isRunning.current = true;
    setLoading(true);
    await send({url, method, headers, json, body, responseType})
      .then((result) => call(onSuccess, result as never))
      .catch((error) => call(onError, error))
      .finally(() => {
        isRunning.current = false;
        setLoading(false);
      });
  };

  return {loading, doFetch, buttonProps};
}

async function send({url = '', method, headers, json, body, responseType = 'json'}: FetchProps): Promise<unknown> {
  const response = await fetch(url, {method, headers, body: json ? JSON.stringify(json) : body});
  if (!response.ok) {
    throw Object.assign(new Error(`Request failed with status [${response.status}]`), {response});
  }
  return response[responseType]();
}
