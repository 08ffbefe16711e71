import {formatDate} from '@/modules/core/format/formatDate';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';

/** When a movement was made, such as "05 de mar - 09:07 am". */
export function useMovementTime(date: Date) {
  const {selectedLanguage} = useLanguageContext();
  return formatDate({date, formatStr: "dd 'de' MMM - hh:mm a", locale: selectedLanguage}).toLowerCase();
}
