import {useSyncExternalStore} from 'react';
import {appState} from '@/platform/appState';
import {findStoreTimeZone} from './findStoreTimeZone';
import {useStoreCountry} from './useStoreCountry';

/** The zone whose days the store keeps. A phone may have travelled when the app comes to the front again. */
export function useStoreTimeZone() {
  const {country} = useStoreCountry();
  return useSyncExternalStore(appState.addListener, () => findStoreTimeZone(country));
}
