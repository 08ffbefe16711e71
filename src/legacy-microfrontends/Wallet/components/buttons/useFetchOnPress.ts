import {useRef, useState} from 'react';
import {sendViewRequest, type ViewRequestOptions} from '../../services/sendViewRequest';
import {call} from '../foundations/serverValues';

export interface FetchProps extends ViewRequestOptions {
  /** Sent as JSON text, in place of `body`. */
  json?: unknown;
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
    await sendViewRequest({url, method, headers, body: json ? JSON.stringify(json) : body, responseType})
      .then((result) => call(onSuccess, result as never))
      .catch((error) => call(onError, error))
      .finally(() => {
        isRunning.current = false;
        setLoading(false);
      });
  };

  return {loading, doFetch, buttonProps};
}
