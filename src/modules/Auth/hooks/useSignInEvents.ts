import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {getCountries} from '@/modules/core/country/getCountries';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import type {SessionUser} from '@/modules/core/session/Session';

export function useSignInEvents() {
  const {country: globalCountry} = useGlobalContext();

  const successSignIn = (user?: Pick<SessionUser, 'id' | 'country_id'>) => {
    const country = getCountries().find(({id}) => id === user?.country_id) ?? globalCountry;
    const args = {...(user && {user_id: user.id}), country: country.id, region: country.region};
    NewGlobalEvent({AmplitudeEvents: [{eventName: 'tofu_successful_login', args}]});
  };

  return {successSignIn};
}
