/*
 * Hands out the repository's own method, which works detached because it uses no `this`.
 */
import type {apiAttributionRepository} from './apiAttributionRepository';

export const createAttribution = (repository: typeof apiAttributionRepository) => repository.createAttribution;
