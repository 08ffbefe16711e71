import type {UserChanges, UserRepository} from './apiUserRepository';

export const updateUser = (repository: UserRepository) => (userId: string, changes: UserChanges) =>
  repository.updateUser(userId, changes);
