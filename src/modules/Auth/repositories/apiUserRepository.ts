/*
 * Looks a user up through one back end and registers new ones through another, each with its own
 * client, built once from the environment when the module loads.
 */
import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from '@/modules/core/http/ApiProvider';

const {CORE_API_URL, API_ORCHESTRATOR} = getENV();
const coreApi = new ApiProvider({baseURL: CORE_API_URL});
const orchestrator = new ApiProvider({baseURL: API_ORCHESTRATOR});

export interface Registration {
  uid: string;
  countryId: number;
  firstName: string | null;
  lastName: string;
  imageUrl: string | null;
  lastVersion: string;
  messageToken: string;
  phone?: string | null;
  email?: string | null;
}

export const apiUserRepository = {
  /** The record that belongs to an identity account; one without an `id` when there is none. */
  async getUser(uid: string): Promise<{id?: string}> {
    const {data} = await orchestrator.get(`/users/info/${uid}`);
    // An empty body, such as null or '', becomes {}, so callers can test `id` without a null check
    // first.
    return data || {};
  },

  async addUser(user: Registration): Promise<{id: string}> {
    const {data} = await coreApi.post('/users', user);
    return data;
  },
};
