/*
 * Loads the games of one fixed category, so callers pass no argument.
 */
import {createServiceHook} from '../services/createServiceHook';
import {getGames} from '../services/getGames';

const CATEGORY_ID = 6;

export const useGetGames = createServiceHook(() => getGames(CATEGORY_ID));
