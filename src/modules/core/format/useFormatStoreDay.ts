import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {convertUTCToLocalTime} from './convertUTCToLocalTime';
import {formatDate} from './formatDate';
import {useStoreTimeZone} from './useStoreTimeZone';

/** Writes the day that it was in the store, such as "05 mar 2026". Epoch milliseconds may come as text. */
export function useFormatStoreDay() {
  const {selectedLanguage} = useLanguageContext();
  const timeZone = useStoreTimeZone();

  return (instant: number | string) => {
    const date = new Date(Number(instant) || instant);
    return formatDate({
      date: convertUTCToLocalTime(date, timeZone),
      formatStr: 'dd MMM yyyy',
      locale: selectedLanguage,
    }).toLowerCase();
  };
}
