import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from '@/modules/core/http/ApiProvider';

const orchestrator = new ApiProvider({baseURL: getENV().API_ORCHESTRATOR});

export const UserProvider = {
  /** The record that belongs to an identity account; one without an `id` when there is none. */
  async getUser(uid: string): Promise<{id?: string}> {
    const {data} = await orchestrator.get(`/users/info/${uid}`);
    return data || {};
  },
};
