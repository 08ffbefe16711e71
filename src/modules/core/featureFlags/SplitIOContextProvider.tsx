import {skipToken, useQuery} from '@tanstack/react-query';
import {createContext, useContext, useEffect, useState, type ReactNode} from 'react';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {device} from '@/platform/device';
import {TREATMENT_NAMES} from './commonsTreatmentNames';
import {lastFlags, type KnownFlags} from './lastFlags';
import {serializeTreatments} from './serializeTreatments';
import {SplitIOSingleton} from './SplitIOSingleton';

const TEN_MINUTES = 10 * 60 * 1000;

interface SplitIOContextValue {
  splitState: KnownFlags;
  loading: boolean;
}

const NONE: KnownFlags = {};

const SplitIOContext = createContext<SplitIOContextValue>({splitState: NONE, loading: false});

/** The flags that the whole app goes by. A single flag, whichever it is, comes from `useSplitIO`. */
export const useAppFlags = () => useContext(SplitIOContext);

/** Keeps the app's flags as they stand for the user, or for nobody in particular before sign-in. */
export function SplitIOContextProvider({isLogged, children}: {isLogged: boolean; children: ReactNode}) {
  const {user, store} = useStartingSession();
  const {country} = useGlobalContext();
  const [readyFor, setReadyFor] = useState<string>();

  // Somebody who is signed in has no key until the session knows them.
  const trafficKey = isLogged ? user?.id : 'anonymous';
  const countryId = country.id || 1;
  const storeType = store?.storeTypeId;
  const question = [trafficKey, countryId, storeType].join();

  const {data: splitState = NONE} = useQuery<KnownFlags>({
    queryKey: lastFlags.keyOf(trafficKey),
    queryFn: skipToken,
  });

  useEffect(() => {
    if (!trafficKey) return;

    let timer: ReturnType<typeof setInterval> | undefined;
    const client = SplitIOSingleton.getInstance().initFactory(trafficKey).client();
    const evaluate = () => {
      const treatments = client.getTreatments([...TREATMENT_NAMES], {
        country: countryId,
        userID: trafficKey,
        appVersion: device.appVersion,
        platform: device.platformName,
        storeType,
      });
      lastFlags.keep(trafficKey, serializeTreatments(withoutUnknown(treatments)));
    };

    client.onReady(() => {
      evaluate();
      setReadyFor(question);
      timer = setInterval(evaluate, TEN_MINUTES);
    });

    return () => {
      clearInterval(timer);
      client.destroy();
    };
  }, [trafficKey, countryId, storeType, question]);

  const loading = Boolean(trafficKey) && readyFor !== question;

  return <SplitIOContext value={{splitState, loading}}>{children}</SplitIOContext>;
}

const withoutUnknown = (treatments: Record<string, string>) =>
  Object.fromEntries(Object.entries(treatments).filter(([, treatment]) => treatment !== 'control'));
