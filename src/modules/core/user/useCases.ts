/*
 * Each function hands out a repository's method unbound, which works because those methods don't
 * use this.
 */
import type {UserRepository} from './apiUserRepository';

export const addUser = (repository: UserRepository) => repository.addUser;
export const updateUser = (repository: UserRepository) => repository.updateUser;
export const getUser = (repository: UserRepository) => repository.getUser;
