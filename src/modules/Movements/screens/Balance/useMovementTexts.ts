/*
 * Gives the two texts of a movement: its time in the selected language, put in lower case, and the
 * name of its payment method, looked up by id in the store. The name is undefined when the store
 * holds no such method.
 */
import {formatDate} from '@/modules/core/format/formatDate';
import {useTranslation} from '@/modules/core/language/useTranslation';
import {usePaymentMethodsStore} from '@/modules/Movements/stores/usePaymentMethodsStore';
import type {Transaction} from '@/modules/Transactions/types';

/** When a movement was made and how it was paid. */
export function useMovementTexts({date, paymentTypeId}: Transaction) {
  const {selectedLanguage} = useTranslation();
  const paymentMethod = usePaymentMethodsStore(
    ({paymentMethods}) => paymentMethods.find(({id}) => id === paymentTypeId)?.name,
  );

  return {
    time: formatDate({date, formatStr: "dd 'de' MMM - hh:mm a", locale: selectedLanguage}).toLowerCase(),
    paymentMethod,
  };
}
