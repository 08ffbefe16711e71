import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from '@/modules/core/http/ApiProvider';
import {Auth} from '@/modules/core/session/Auth';
import {device} from '@/platform/device';
import {inTime} from '@/platform/shared/inTime';

const {HOME_URL, API_KEY_HOME} = getENV();

const SDUI_HOME_API = `${HOME_URL}/home`;
const SDUI_HOME_STATISTICS_API = `${HOME_URL}/home/statistics-widget`;
const SDUI_HOME_API_VERSION = 'v12';

const client = new ApiProvider();

/** Home opens without an answer that takes longer than `limit`, the token's renewal included. */
async function get<Answer>(address: string, params: object, limit: number) {
  let isOver = false;
  const request = async () => {
    const headers = {Authorization: `Bearer ${await Auth.getToken()}`, 'X-API-KEY': API_KEY_HOME};
    // When a dead line comes back, all that have waited for the token in vain would be sent at once.
    if (isOver) throw new Error('Too late');
    return client.get<Answer>(address, {params, headers, timeout: limit});
  };

  return inTime(request(), limit).finally(() => {
    isOver = true;
  });
}

export const homeService = {
  getSDUIHome: ({queryParams}: {queryParams: object}) =>
    get<unknown>(SDUI_HOME_API, {...queryParams, version: SDUI_HOME_API_VERSION, appVersion: device.appVersion}, 2000),

  getSDUIHomeStatistics: <Statistics>({queryParams}: {queryParams: object}) =>
    get<Statistics>(SDUI_HOME_STATISTICS_API, queryParams, 3000),
};
