import {createContext, useContext, useEffect, useState, type ReactNode} from 'react';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {device} from '@/platform/device';
import {TREATMENT_NAMES} from './commonsTreatmentNames';
import {serializeTreatments} from './serializeTreatments';
import {SplitIOSingleton} from './SplitIOSingleton';

const TEN_MINUTES = 10 * 60 * 1000;

interface SplitIOContextValue {
  /** Flag name to on or off; nothing for named variants and before the first answer. */
  splitState: Partial<Record<string, boolean>>;
  loading: boolean;
}

const SplitIOContext = createContext<SplitIOContextValue>({splitState: {}, loading: false});

/** The flags that the whole app goes by. A single flag comes from the hook of the same name beside this file. */
export const useSplitIO = () => useContext(SplitIOContext);

/** Keeps the app's flags as they stand for the user, or for nobody in particular before sign-in. */
export function SplitIOContextProvider({isLogged, children}: {isLogged: boolean; children: ReactNode}) {
  const {user, store} = useStartingSession();
  const {country} = useGlobalContext();
  const [splitState, setSplitState] = useState<SplitIOContextValue['splitState']>({});
  const [readyFor, setReadyFor] = useState<string>();

  // Somebody who is signed in has no key until the session knows them.
  const trafficKey = isLogged ? user?.id : 'anonymous';
  const countryId = country.id || 1;
  const storeType = store?.storeTypeId;
  const question = [trafficKey, countryId, storeType].join();

  useEffect(() => {
    if (!trafficKey) return;

    const client = SplitIOSingleton.getInstance().initFactory(trafficKey).client();
    const evaluate = () => {
      const treatments = client.getTreatments([...TREATMENT_NAMES], {
        country: countryId,
        userID: trafficKey,
        appVersion: device.appVersion,
        platform: device.platformName,
        storeType,
      });
      setSplitState(serializeTreatments(treatments));
    };

    client.onReady(() => {
      evaluate();
      setReadyFor(question);
    });
    const timer = setInterval(evaluate, TEN_MINUTES);

    return () => {
      clearInterval(timer);
      client.destroy();
    };
  }, [trafficKey, countryId, storeType, question]);

  const loading = Boolean(trafficKey) && readyFor !== question;

  return <SplitIOContext value={{splitState, loading}}>{children}</SplitIOContext>;
}
