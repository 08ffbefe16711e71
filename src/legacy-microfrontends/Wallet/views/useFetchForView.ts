import {useRef} from 'react';
import {isRefusedFor, readStatus} from '@/modules/core/http/readStatus';
import {queryClient} from '@/modules/core/query/queryClient';
import {useWrite} from '@/modules/core/writes/useWrite';
import {fetchForView, handleError, sendJson, type FetchOptions} from './fetchForView';

export const VIEW_FAMILY = 'wallet-view';

interface ViewState {
  isInFront: () => boolean;
  /** Asks for the view anew. */
  refetch: () => unknown;
}

/** The `fetch` of one view, which remembers what became of the writes that its controls have sent. */
export function useFetchForView({isInFront, refetch}: ViewState) {
  const pressed = useRef<FetchOptions>({});

  const {write} = useWrite({
    async run(options: FetchOptions, steps) {
      const {url = '', json, body, before} = options;
      pressed.current = options;
      const send = (content: unknown, key: string) =>
        // What is sent again needs the ticket of the view as it is by now.
        sendJson({...options, json: content, headers: {...pressed.current.headers, 'Idempotency-Key': key}});

      const result = before
        ? await steps.change(url, {before, after: json as object}, send)
        : await steps.for({url, json, body}).create(url, (key) => send(json, key));
      return {result};
    },
    refreshes: 'nothing',
    // Also said when the view is gone, which `onSuccess` isn't.
    successToast({result}, {onSuccess, json}) {
      if (!isInFront()) void queryClient.invalidateQueries({queryKey: [VIEW_FAMILY]});
      void onSuccess?.(result, json);
      return undefined;
    },
    failureToast(error) {
      // Tickets run out, and sums may have changed since they were shown.
      if (readStatus(error) === 401 || isRefusedFor('LESS_THAN_SHOWN', error)) void refetch();
      void handleError(pressed.current, error);
      return undefined;
    },
    onAlreadyStored: ({result}, {onAlreadyStored, json}) => onAlreadyStored?.(result, json),
  });

  return async (options: FetchOptions) =>
    options.write ? (await write(options)) !== undefined : fetchForView(options);
}
