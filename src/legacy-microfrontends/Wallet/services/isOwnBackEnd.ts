import {getENV} from '@/modules/core/config/env';

/** Whether an address lies on one of the app's own servers. Nobody else gets what a view sends. */
export function isOwnBackEnd(address: unknown) {
  const {API_ORCHESTRATOR, URL_PAYMENTS, API_URL} = getENV();
  try {
    const {origin} = new URL(String(address));
    return [API_ORCHESTRATOR, URL_PAYMENTS, API_URL].some((own) => own && new URL(own).origin === origin);
  } catch {
    return false;
  }
}
