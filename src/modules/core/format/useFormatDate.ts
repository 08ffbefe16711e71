import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {formatDate, type FormatDateOptions} from './formatDate';

/** Writes dates in the language of the user's country. */
export function useFormatDate() {
  const {locale = 'es-CO'} = useGlobalContext().country;
  return {formatDate: (options: FormatDateOptions) => formatDate({...options, locale})};
}
