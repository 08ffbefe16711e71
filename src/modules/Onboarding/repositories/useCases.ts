/*
 * Binds a repository first, then passes the user's changes through.
 */
import type {UserChanges, UserRepository} from '@/modules/core/user/apiUserRepository';

export const updateUser = (repository: UserRepository) => (userId: string, changes: UserChanges) =>
  repository.updateUser(userId, changes);
