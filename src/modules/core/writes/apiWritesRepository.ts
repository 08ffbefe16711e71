import {coreApi} from '@/modules/core/http/apiClients';
import {openWrites} from './openWrites';

export const apiWritesRepository = {
  /** Tells whether the write with this key was stored; if it wasn't, it never will be. */
  async close(key: string) {
    const {data} = await coreApi.post<{stored: boolean}>('/v1/writes/close', {key});
    openWrites.remove(key);
    return data;
  },
};
