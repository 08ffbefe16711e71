import {findCountry} from '@/modules/core/country/findCountry';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useStartingSession} from '@/modules/core/session/SessionContext';

/** The country whose money the store keeps its books in; without a store, the user's country. */
export function useStoreCountry() {
  const {store} = useStartingSession();
  const {country} = useGlobalContext();

  return {country: findCountry(store?.countryId) ?? country};
}
