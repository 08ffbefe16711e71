import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from '@/modules/core/http/ApiProvider';

interface UserInStore {
  storeId: string;
  userId: string;
}

export class PermissionsService {
  constructor(private readonly coreApi = new ApiProvider({baseURL: getENV().CORE_API_URL})) {}

  /** What the user may do in the store. */
  async getPermissions({storeId, userId}: UserInStore) {
    const {data} = await this.coreApi.get<{permissions: string[]} | null>(`/permissions/${userId}/${storeId}`);
    return data;
  }
}

export const permissionsService = new PermissionsService();
