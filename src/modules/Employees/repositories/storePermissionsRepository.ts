import {coreApi} from '@/modules/core/http/apiClients';
import type {PermissionSection, RolePermissionDefaults} from '@/modules/Employees/types';

interface PermissionsQuery {
  storeId: string;
  platform: 'mobile';
}

export const storePermissionsRepository = {
  /** All rights that can be given in the store. */
  async getStorePermissions(params: PermissionsQuery) {
    const {data} = await coreApi.get<PermissionSection[]>('/permissions/get-all-permissions', {params});
    return data;
  },

  async getStoreDefaultPermission() {
    const {data} = await coreApi.get<RolePermissionDefaults>('/permissions/get-permissions-by-role');
    return data;
  },
};
