import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {helpTexts} from '../texts';

/** Where the country isn't known yet. */
const COLOMBIA = 'CO';

export const useGetCurrentCountry = () => ({country: useGlobalContext().country.acronym || COLOMBIA});

/** The help center's own texts, in the language of the country. */
export function useSelectTranslations() {
  const {locale} = useGlobalContext().country;
  return {T: locale === 'pt-BR' ? helpTexts.pt : helpTexts.es};
}
