/*
 * Joins the list of payment methods with the filter store, where the chosen ones are kept as
 * objects holding a string id.
 */
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import {usePaymentMethodsStore} from '@/modules/Transactions/hooks/usePaymentMethods';

/** The ways to pay, each with whether it is a filter, which a press changes. */
export function usePaymentMethodsFilters() {
  const {paymentMethods} = usePaymentMethodsStore();
  const {paymentsFilter, setPaymentsFilter} = useMovementsFiltersStore();
  // Methods carry numeric ids and filters string ones, so callers convert with String first; a
  // strict comparison of 3 with '3' would never match.
  const isSelected = (id: string) => paymentsFilter.some((filter) => filter.id === id);

  const handlePaymentMethodPress = (methodId: number) => {
    const id = String(methodId);
    // A press toggles by building a new array: with '1' and '3' chosen, pressing 3 leaves '1', and
    // pressing it again appends '3'.
    setPaymentsFilter(isSelected(id) ? paymentsFilter.filter((filter) => filter.id !== id) : [...paymentsFilter, {id}]);
  };

  return {
    mappedPaymentMethods: paymentMethods.map((method) => ({...method, selected: isSelected(String(method.id))})),
    handlePaymentMethodPress,
  };
}
