import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from './ApiProvider';

const {CORE_API_URL, API_ORCHESTRATOR, WEB_API_URL} = getENV();

// The back ends read a list in a query as `id=1&id=2`.
const paramsSerializer = {indexes: null};

/** One client for each of our back ends. Repositories are their only users. */
export const coreApi = new ApiProvider({baseURL: CORE_API_URL, paramsSerializer});
export const orchestrator = new ApiProvider({baseURL: API_ORCHESTRATOR, paramsSerializer});
export const webApi = new ApiProvider({baseURL: WEB_API_URL, paramsSerializer});
