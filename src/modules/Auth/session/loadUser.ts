import {createUserTallimo} from '@/modules/Auth/session/createUserTallimo';
import {getCountries} from '@/modules/core/country/getCountries';
import type {Country} from '@/modules/core/tables/countries';
import type {Account} from '@/platform/identity/types';

const getSignInMethod = ({providerData}: Account) =>
  providerData[0]?.providerId.replace('.com', '') ?? 'no provider';

export async function loadUser(account: Account, country: Partial<Country>) {
  const countries = getCountries();
  const signInMethod = getSignInMethod(account);
  const userValidated = await createUserTallimo({account, signInMethod, countryId: country.id ?? 1, countries});
  const currentCountry = countries.find(({id}) => id === userValidated.country_id);

  return {userValidated, signInMethod, currentCountry};
}

export type LoadedUser = Awaited<ReturnType<typeof loadUser>>;
