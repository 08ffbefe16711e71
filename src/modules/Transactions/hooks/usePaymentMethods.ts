/*
 * Asks the back end for the payment methods of the store's country and turns them into entries
 * with a name and a logo. The session gives the country id and the global context the locale, and
 * both go into the request and its cache key. Until there is an answer with a list, three built-in
 * entries named by the app's own texts stand in.
 */
import {skipToken, useQuery} from '@tanstack/react-query';
import {useTranslation} from 'react-i18next';
import type {ImageSourcePropType} from 'react-native';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {fetchOncePerStart} from '@/modules/core/query/queryClient';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {paymentTypeIds} from '@/modules/core/tables/transactionIds';
import {paymentMethodsLogo} from '@/modules/Transactions/paymentMethodsLogo';
import {apiPaymentMethodRepository} from '@/modules/Transactions/repositories/apiPaymentMethodRepository';
import {getPaymentMethods} from '@/modules/Transactions/repositories/useCases';
import type {NamedPaymentMethod} from '@/modules/Transactions/types';

export interface PaymentMethodEntry extends NamedPaymentMethod {
  logo: ImageSourcePropType;
}

/**
 * The wider type lets any key from the back end be looked up and makes the compiler insist on the
 * case without a logo.
 */
const logos: Record<string, ImageSourcePropType | undefined> = paymentMethodsLogo;

/** The ways to pay that the store's country has; the three usual ones until its list is there. */
export function usePaymentMethods(): PaymentMethodEntry[] {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.paymentTypes'});
  const {store} = useStartingSession();
  const {country} = useGlobalContext();
  const countryId = store?.countryId;
  const locale = country.locale ?? '';

  // Each pair of country and locale has its own cache entry, so another country never shows the
  // list of the one before. Without a country id `skipToken` keeps the query from running.
  const {data} = useQuery({
    queryKey: ['paymentMethods', countryId, locale],
    queryFn: countryId ? () => getPaymentMethods(apiPaymentMethodRepository)(countryId, locale) : skipToken,
    refetchOnMount: fetchOncePerStart,
  });

  // An empty list counts as an answer and gives no methods at all; only a missing one falls
  // through to the usual three.
  if (data?.paymentTypes) {
    // `flatMap` drops a method by returning an empty array for it.
    return data.paymentTypes.flatMap(({paymentTypeId, name, typeKey}) => {
      const logo = logos[typeKey];
      return logo ? [{id: paymentTypeId, name, logo}] : [];
    });
  }
  const {CASH, CARD, BANK_TRANSFER} = paymentTypeIds;
  return [
    {id: CASH, name: t('1'), logo: paymentMethodsLogo.cash},
    {id: CARD, name: t('2'), logo: paymentMethodsLogo.card},
    {id: BANK_TRANSFER, name: t('4'), logo: paymentMethodsLogo.bank_transfer},
  ];
}

/** The same, for those who read it as a store. */
export const usePaymentMethodsStore = () => ({paymentMethods: usePaymentMethods()});
