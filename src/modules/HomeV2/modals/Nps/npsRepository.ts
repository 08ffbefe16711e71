import {getENV} from '@/modules/core/config/env';
import {CommonsApiProvider} from '@/modules/core/http/CommonsApiProvider';
import {Auth} from '@/modules/core/session/Auth';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {keyValueStorage} from '@/platform/keyValueStorage';

const {API_ORCHESTRATOR, API_SECRET_KEY} = getENV();

const client = new CommonsApiProvider({baseURL: API_ORCHESTRATOR}, async () => ({
  'x-api-key': API_SECRET_KEY,
  Authorization: `Bearer ${await Auth.getToken()}`,
}));

/** `npsId` is there when the user is to be asked for an opinion. */
export async function getNpsStatus(storeId: string, userId: string) {
  const {data} = await client.post<{npsId?: string}>('/help/nps/post-nps', {userId, storeId});
  return data;
}

interface NpsAnswer {
  npsId: string;
  /** "1" to "5". */
  qualification: string;
  commentData: string;
}

export const updateNpsStatus = (answer: NpsAnswer, key: string) => client.post('/help/nps/update-nps', answer, {key});

const {npsFlag, npsId} = STORAGE_KEYS;

/** The survey that was handed out last; it waits until it was shown. */
export const waitingSurvey = {
  isWaiting: async () => (await keyValueStorage.getItem(npsFlag)) === 'on',
  getId: () => keyValueStorage.getItem(npsId),
  async keep(id: string) {
    await keyValueStorage.setItem(npsId, id);
    await keyValueStorage.setItem(npsFlag, 'on');
  },
  markAsShown: () => keyValueStorage.setItem(npsFlag, 'off'),
};
