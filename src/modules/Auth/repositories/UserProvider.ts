import axios, {isAxiosError} from 'axios';
import {getENV} from '@/modules/core/config/env';
import {TIMEOUT} from '@/modules/core/http/ApiConfig';
import {orchestrator} from '@/modules/core/http/apiClients';

const {API_ORCHESTRATOR, API_SECRET_KEY} = getENV();

export const UserProvider = {
  /** The record that belongs to an identity account; one without an `id` when there is none. */
  async getUser(uid: string): Promise<{id?: string}> {
    const {data} = await orchestrator.get(`/users/info/${uid}`);
    return data || {};
  },

  // New users are registered by the core API; these three complete what the service offers.
  create: (user: object) => orchestrator.post('/users/create', user),
  update: (user: object) => orchestrator.put('/users/update', user),
  delete: (user: object) => orchestrator.delete('/users/delete', {data: user}),

  /** Whether an identity account has a record, asked before it is let in. Rejects when that can't be found out. */
  async hasUser(uid: string) {
    try {
      await axios.get(`${API_ORCHESTRATOR}/users/get-by-uid/${uid}`, {
        headers: {'x-api-key': API_SECRET_KEY},
        timeout: TIMEOUT,
      });
      return true;
    } catch (error) {
      if (isAxiosError(error) && error.response?.status === 400) return false;
      throw error;
    }
  },
};
