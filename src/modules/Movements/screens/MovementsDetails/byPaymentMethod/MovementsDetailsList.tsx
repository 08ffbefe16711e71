/*
 * Turns the loaded details into cards, with the earnings first and then the payment methods in the
 * order they were given.
 */
import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import type {BalanceDetailsWithPayments} from '@/modules/Movements/repositories/apiBalanceRepository';
import {PaymentCardLoading} from './loaders';
import {MovementsDetailsPaymentCard} from './MovementsDetailsPaymentCard';
import {MovementsDetailsRevenueCard} from './MovementsDetailsRevenueCard';

interface MovementsDetailsListProps {
  balanceDetailsWithPayments?: BalanceDetailsWithPayments;
  isLoading: boolean;
}

/** What was earned, for the owner alone, and a card for each payment method. */
export function MovementsDetailsList({balanceDetailsWithPayments, isLoading}: MovementsDetailsListProps) {
  const {userType} = useSession();
  // Until there is data, earnings is undefined and the methods are an empty list, so nothing below
  // has to check for a missing answer.
  const {earnings, paymentMethods = []} = balanceDetailsWithPayments ?? {};

  // The role is checked before the revenue card, which draws its own loader, so other roles don't
  // see even a placeholder for the earnings. The paymentTypeId serves as key and must be unique in
  // the list.
  return (
    <>
      {userType === ROLE.OWNER && <MovementsDetailsRevenueCard earnings={earnings} isLoading={isLoading} />}
      {isLoading ? (
        <PaymentCardLoading />
      ) : (
        paymentMethods.map((item) => <MovementsDetailsPaymentCard key={item.paymentTypeId} item={item} />)
      )}
    </>
  );
}
