import {coreApi} from '@/modules/core/http/apiClients';

/** Whether the address of a digital menu is free; false when that can't be found out. */
export async function validateURL(url: string, key: string): Promise<{available: boolean} | false> {
  try {
    const {data} = await coreApi.post<{available: boolean}>('/inventory/validate-url', {url}, {key});
    return data;
  } catch {
    return false;
  }
}
