import {buildPOSUrl} from '@/modules/core/webView/buildPOSUrl';
import {createServiceHook} from '../services/createServiceHook';

/** The address of the page that sells card terminals, with a fresh sign-in at every load. */
export const useGetPOSUrl = createServiceHook(({session: {user, store}, global: {country}}) =>
  buildPOSUrl({user, store, country}),
);
