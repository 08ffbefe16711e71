import axios, {type AxiosInstance, type CreateAxiosDefaults} from 'axios';
import axiosRetry, {exponentialDelay, isRetryableError, type IAxiosRetryConfig} from 'axios-retry';
import {getENV} from '@/modules/core/config/env';
import {identity} from '@/platform/identity';
import {isYoung} from '@/platform/shared/isYoung';
import {getToken, oldTokensRemoved, setToken} from './tokenStorage';

const {API_SECRET_KEY} = getENV();

const TOKEN_LIFETIME = 60 * 60 * 1000;

/** Over a connection that has died without a word, a form would wait for its answer forever. */
export const TIMEOUT = 60 * 1000;

const RETRIES: IAxiosRetryConfig = {
  retries: 2,
  retryDelay: exponentialDelay,
  // An answer below 500 is the back end's word; only a lost or failed request is sent again.
  retryCondition: (error) => isRetryableError(error) && !(error.response && error.response.status < 500),
};

export type RequestHeaders = Record<string, string>;

/** The token that is on its way: requests that start together wait for the same one. */
let renewal: {uid: string; token: Promise<string | null>} | undefined;

async function fetchToken(uid: string, mustBeNew: boolean) {
  try {
    const date = Date.now();
    const token = await identity.getToken(mustBeNew);
    if (token && identity.currentAccount()?.uid === uid) await setToken(date, token);
    return token;
  } finally {
    if (renewal?.uid === uid) renewal = undefined;
  }
}

export const ApiConfig = {
  create: (configuration?: CreateAxiosDefaults) =>
    ApiConfig.addRetry(axios.create({timeout: TIMEOUT, ...configuration})),

  addRetry(client: AxiosInstance) {
    axiosRetry(client, RETRIES);
    return client;
  },

  /** The signed-in account's token, renewed once it is an hour old or the one that a back end has refused. */
  async getToken(refused?: string): Promise<string | null> {
    const account = identity.currentAccount();
    if (!account) return null;

    await oldTokensRemoved();
    const record = await getToken();
    if (record) {
      const {date, token} = JSON.parse(record);
      if (isYoung(date, TOKEN_LIFETIME) && token !== refused) return token;
    }

    // Without a record somebody has just signed in, which has brought a token.
    const mustBeNew = Boolean(record ?? refused);
    if (renewal?.uid !== account.uid) renewal = {uid: account.uid, token: fetchToken(account.uid, mustBeNew)};
    return renewal.token;
  },

  /** The headers of a request to our back ends, with the given ones laid over them. */
  async addHeaders(extraHeaders?: RequestHeaders): Promise<RequestHeaders> {
    const account = identity.currentAccount();
    const token = await ApiConfig.getToken();

    return {
      ...(token && {Authorization: `Bearer ${token}`}),
      'x-api-key': API_SECRET_KEY,
      ...(account && {'user-uid': account.uid}),
      ...extraHeaders,
    };
  },
};
