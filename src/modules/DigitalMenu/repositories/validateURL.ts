import {coreApi} from '@/modules/core/http/apiClients';

export interface AddressCheck {
  available: boolean;
  /** Why it can't be had. */
  reason?: 'TAKEN' | 'CHARACTERS';
}

/** Whether the address of a digital menu is free; false when that can't be found out. */
export async function validateURL(url: string, key: string): Promise<AddressCheck | false> {
  try {
    const {data} = await coreApi.post<AddressCheck>('/inventory/validate-url', {url}, {key});
    return data;
  } catch {
    return false;
  }
}
