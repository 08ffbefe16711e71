import {compareNames} from '@/modules/core/format/compareNames';
import {useGetStores} from './useGetStores';

/** The user's stores, in the order of the back end or by name. */
export function useStores(isSorted = false) {
  const {stores} = useGetStores();
  return isSorted ? [...stores].sort((one, other) => compareNames(one.name, other.name)) : stores;
}
