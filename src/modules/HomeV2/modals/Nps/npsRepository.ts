import {getENV} from '@/modules/core/config/env';
import {CommonsApiProvider} from '@/modules/core/http/CommonsApiProvider';
import {Auth} from '@/modules/core/session/Auth';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {keyValueStorage} from '@/platform/keyValueStorage';

const {API_ORCHESTRATOR, API_SECRET_KEY} = getENV();

const client = new CommonsApiProvider({baseURL: API_ORCHESTRATOR}, async () => ({
  'x-api-key': API_SECRET_KEY,
  Authorization: `Bearer ${await Auth.getToken(true)}`,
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

/** "on" from when a survey is handed out until it was shown. */
export const getNpsFlag = () => keyValueStorage.getItem(npsFlag);
export const npsFlagOn = () => keyValueStorage.setItem(npsFlag, 'on');
export const npsFlagOff = () => keyValueStorage.setItem(npsFlag, 'off');

/** The survey that was handed out last. */
export const getNpsId = () => keyValueStorage.getItem(npsId);
export const setNpsId = (id: string) => keyValueStorage.setItem(npsId, id);
