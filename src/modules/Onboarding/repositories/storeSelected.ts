import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from '@/modules/core/http/ApiProvider';

const coreApi = new ApiProvider({baseURL: getENV().CORE_API_URL});

export const storeSelected = {
  /** Tells the back end which store the user was in. */
  set: (record: {storeId: string; userId: string; uid: string}) =>
    coreApi.post('/users/sync/set-store-selected', record),
};
