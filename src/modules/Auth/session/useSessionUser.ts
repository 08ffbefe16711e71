import {useQuery} from '@tanstack/react-query';
import {useEffect, useEffectEvent} from 'react';
import {getCountries} from '@/modules/core/country/getCountries';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {isOfLastRun} from '@/modules/core/query/queryClient';
import type {SessionUser} from '@/modules/core/session/Session';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import type {Account} from '@/platform/identity/types';
import {getSignInMethod, sessionUserQuery} from './sessionQueries';

/** Puts the account's user into the session: first as the device keeps him, then as the back end has him by now. */
export function useSessionUser(account: Account) {
  const {country, setCountry, setSignInMethod} = useGlobalContext();
  const {setUser} = useStartingSession();
  const query = useQuery({
    ...sessionUserQuery(account, country),
    enabled: (known) => country.id !== undefined && isOfLastRun(known),
  });

  const takeUser = useEffectEvent((user: SessionUser) => {
    setSignInMethod(getSignInMethod(account));
    setUser(user);
    const countryOfUser = getCountries().find(({id}) => id === user.country_id);
    if (countryOfUser) setCountry(countryOfUser);
  });
  useEffect(() => {
    if (query.data) takeUser(query.data);
  }, [query.data]);

  return query;
}
