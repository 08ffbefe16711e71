import {useEffect, useEffectEvent, useState} from 'react';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useSession} from '@/modules/core/session/SessionContext';
import {buildPOSUrl} from './buildPOSUrl';

/** Builds the address once; mount the hook again for a fresh one. */
export function useGetPOSUrl(extraMembers?: object) {
  const {user, store} = useSession();
  const {country} = useGlobalContext();
  const [result, setResult] = useState({posURL: '', isLoaded: false, isError: false, error: undefined as unknown});
  const build = useEffectEvent(() => buildPOSUrl({user, store, country}, extraMembers));

  useEffect(() => {
    build().then(
      (posURL) => setResult((empty) => ({...empty, posURL, isLoaded: true})),
      (error) => setResult((empty) => ({...empty, isError: true, error})),
    );
  }, []);

  return result;
}
