import {queryOptions, type Query} from '@tanstack/react-query';
import {createUserTallimo} from '@/modules/Auth/session/createUserTallimo';
import {getCountries} from '@/modules/core/country/getCountries';
import {isRefused} from '@/modules/core/http/readStatus';
import {storesQuery} from '@/modules/core/stores/storesQuery';
import type {Country} from '@/modules/core/tables/countries';
import {sessionUserKey} from '@/modules/core/user/sessionUserKey';
import type {Account} from '@/platform/identity/types';

const ASK_AGAIN_AFTER = 15_000;

/** The app opens with the last answer, and the new one follows as soon as the line lets it. */
const asSessionStart = {
  networkMode: 'always',
  // Nobody should wait on the launch screen for a second try, which the user can ask for.
  retry: false,
  refetchInterval: ({state}: Pick<Query, 'state'>) =>
    state.status === 'error' && state.data !== undefined && !isRefused(state.error) && ASK_AGAIN_AFTER,
  // The next start needs the answer, however long ago this one was.
  gcTime: Infinity,
} as const;

export const getSignInMethod = ({providerData}: Account) =>
  providerData[0]?.providerId.replace('.com', '') ?? 'no provider';

export const sessionUserQuery = (account: Account, country: Partial<Country>) =>
  queryOptions({
    ...asSessionStart,
    queryKey: sessionUserKey(account.uid),
    queryFn: () =>
      createUserTallimo({
        account,
        signInMethod: getSignInMethod(account),
        countryId: country.id ?? 1,
        countries: getCountries(),
      }),
  });

export const sessionStoresQuery = (userId: string) => queryOptions({...asSessionStart, ...storesQuery(userId)});
