/*
 * Creates, reads and changes user records through coreApi. Reading and creating return the data of
 * the response, while updateUser resolves with nothing. Errors aren't caught here, so a failed
 * request rejects for the caller.
 */
import {coreApi} from '@/modules/core/http/apiClients';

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

/** The user's record as the profile shows and edits it; an empty field may be missing. */
export interface UserProfile {
  id: string;
  firstName?: string | null;
  lastName?: string | null;
  phone?: string | null;
  email?: string | null;
  documentTypeId?: number | null;
  document?: string | null;
}

/**
 * The id is left out because it goes into the path; messageToken can be written but isn't part of
 * the profile that is read.
 */
export type UserChanges = Partial<Omit<UserProfile, 'id'>> & {messageToken?: string};

export const apiUserRepository = {
  // The key travels as a request option, apart from the changes in the body.
  async updateUser(userId: string, changes: UserChanges, key?: string) {
    await coreApi.patch(`/users/${userId}`, changes, {key});
  },

  async getUser(userId: string) {
    const {data} = await coreApi.get<UserProfile>(`/users/${userId}`);
    return data;
  },

  async addUser(user: Registration) {
    const {data} = await coreApi.post<{id: string}>('/users', user);
    return data;
  },
};

export type UserRepository = typeof apiUserRepository;
