import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {helpTexts} from '../texts';

/** Where the country isn't known yet. */
const COLOMBIA = 'CO';

export const useGetCurrentCountry = () => ({country: useGlobalContext().country.acronym || COLOMBIA});

/** The help center's own texts, in the language in which its questions are answered there. */
export function useSelectTranslations() {
  const {country} = useGetCurrentCountry();
  return {T: country === 'BR' ? helpTexts.pt : helpTexts.es};
}
