import {getENV} from '@/modules/core/config/env';
import {TIMEOUT} from '@/modules/core/http/ApiConfig';
import {CommonsApiProvider} from '@/modules/core/http/CommonsApiProvider';
import {getServiceHeaders} from '@/modules/core/http/getServiceHeaders';
import {injectHMACSignature} from './injectHMACSignature';

export const ApiOrchestratorProvider = {
  getInstance() {
    const {API_ORCHESTRATOR, HMAC_SECRET_KEY} = getENV();
    const client = new CommonsApiProvider({baseURL: API_ORCHESTRATOR, timeout: TIMEOUT}, getServiceHeaders);
    injectHMACSignature(client, HMAC_SECRET_KEY);
    return client;
  },
};

export const ApiExtraIncomeProvider = {
  getInstance: (userId: string, countryId: number | undefined) =>
    new CommonsApiProvider(
      {baseURL: `${getENV().API_ORCHESTRATOR.replace(/\/$/, '')}/extra-income`, timeout: TIMEOUT},
      async () => ({...(await getServiceHeaders()), 'user-id': userId, countryid: String(countryId)}),
    ),
};

export const ApiPaymentsProvider = {
  getInstance: () => new CommonsApiProvider({baseURL: getENV().URL_PAYMENTS, timeout: TIMEOUT}, getServiceHeaders),
};

/** The only one that doesn't say who is asking. */
export const ApiTallimoProvider = {
  getInstance() {
    const {API_URL, API_KEY} = getENV();
    return new CommonsApiProvider({baseURL: API_URL, timeout: TIMEOUT}, async () => ({
      Authorization: `Bearer ${API_KEY}`,
    }));
  },
};
