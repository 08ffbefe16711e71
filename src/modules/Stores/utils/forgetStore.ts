import {useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import {transactionStore} from '@/modules/Transactions/stores/transactionStore';
import {useRegisterPaymentStore} from '@/modules/Transactions/stores/useRegisterPaymentStore';

/** What the user has looked for or put together in one store names products and people that another doesn't have. */
export function forgetStore() {
  useInventoryStore.setState(useInventoryStore.getInitialState(), true);
  useNewVariantStore.getState().reset();
  useMovementsFiltersStore.getState().resetFilters();
  transactionStore.getState().resetState();
  useRegisterPaymentStore.getState().reset();
}
