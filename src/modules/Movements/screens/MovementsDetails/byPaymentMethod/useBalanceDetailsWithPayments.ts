/*
 * Fetches the details by payment method for the current store, with React Query caching the answer
 * by store, range and language.
 */
import {skipToken, useQuery} from '@tanstack/react-query';
import {useTranslation} from 'react-i18next';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiBalanceRepository} from '@/modules/Movements/repositories/apiBalanceRepository';
import {getBalanceDetailsWithPayments} from '@/modules/Movements/repositories/useCases';

/** Earnings and payment methods of a range, given by its first and last instant in epoch milliseconds. */
export function useBalanceDetailsWithPayments(date: {startDate: number; endDate: number}) {
  const {store} = useSession();
  const {country} = useGlobalContext();
  const locale = useTranslation().i18n.language;

  // Query keys are compared by content, so a new date object with the same instants finds the same
  // entry. If either instant is 0, skipToken holds the request back and the query stays pending
  // until a full range arrives.
  return useQuery({
    queryKey: ['balanceDetailsWithPayments', store.id, date, locale],
    queryFn:
      date.startDate && date.endDate
        ? () =>
            getBalanceDetailsWithPayments(apiBalanceRepository)({
              storeId: store.id,
              date,
              locale,
              countryId: country.id,
            })
        : skipToken,
    refetchOnWindowFocus: true,
  });
}
