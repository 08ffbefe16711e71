import {coreApi} from '@/modules/core/http/apiClients';

interface UserInStore {
  storeId: string;
  userId: string;
}

export const permissionsService = {
  /** What the user may do in the store. */
  async getPermissions({storeId, userId}: UserInStore) {
    const {data} = await coreApi.get<{permissions: string[]} | null>(`/permissions/${userId}/${storeId}`);
    return data;
  },
};
