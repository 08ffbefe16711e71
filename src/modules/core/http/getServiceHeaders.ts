import {getENV} from '@/modules/core/config/env';
import {Auth} from '@/modules/core/session/Auth';
import type {RequestHeaders} from './ApiConfig';

/** For clients that bring their own headers: the key of the app and the user's token, nothing else. */
export const getServiceHeaders = async (): Promise<RequestHeaders> => ({
  'X-API-KEY': getENV().API_SECRET_KEY,
  Authorization: `Bearer ${await Auth.getToken()}`,
});
