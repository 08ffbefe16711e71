import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from '@/modules/core/http/ApiProvider';

const coreApi = new ApiProvider({baseURL: getENV().CORE_API_URL});

/** Whether the address of a digital menu is free; false when that can't be found out. */
export async function validateURL(url: string): Promise<{available: boolean} | false> {
  try {
    const {data} = await coreApi.post('/inventory/validate-url', {url});
    return data;
  } catch {
    return false;
  }
}
