import {getENV} from '@/modules/core/config/env';
import {CommonsApiProvider} from '@/modules/core/http/CommonsApiProvider';
import {getServiceHeaders} from '@/modules/core/http/getServiceHeaders';

const coreApi = new CommonsApiProvider({baseURL: getENV().CORE_API_URL}, getServiceHeaders);

/** The services that the signed-in user has taken up. */
export const GetServicesProvider = {
  async getServicesByUser(): Promise<unknown> {
    const {data} = await coreApi.get('/get-service/get-service-by-user');
    return data;
  },
};
