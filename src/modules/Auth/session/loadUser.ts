import {createUserTallimo} from '@/modules/Auth/session/createUserTallimo';
import {getCountries} from '@/modules/core/country/getCountries';
import {queryClient} from '@/modules/core/query/queryClient';
import type {Country} from '@/modules/core/tables/countries';
import type {Account} from '@/platform/identity/types';
import {askOrRecall} from './askOrRecall';

const getSignInMethod = ({providerData}: Account) => providerData[0]?.providerId.replace('.com', '') ?? 'no provider';

export async function loadUser(account: Account, country: Partial<Country>) {
  const countries = getCountries();
  const signInMethod = getSignInMethod(account);
  const userValidated = await askOrRecall(queryClient, {
    queryKey: ['session-user', account.uid],
    queryFn: () => createUserTallimo({account, signInMethod, countryId: country.id ?? 1, countries}),
  });
  const currentCountry = countries.find(({id}) => id === userValidated.country_id);

  return {userValidated, signInMethod, currentCountry};
}

export type LoadedUser = Awaited<ReturnType<typeof loadUser>>;
