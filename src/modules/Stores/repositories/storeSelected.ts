import {coreApi} from '@/modules/core/http/apiClients';

export const storeSelected = {
  /** Tells the back end which store the user was in. */
  set: (record: {storeId: string; userId: string; uid: string}) =>
    coreApi.post('/users/sync/set-store-selected', record),
};
