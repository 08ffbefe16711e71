/*
 * Chooses between two versions of the balance detail by a feature flag. The one with products gets
 * the route, which carries its range; MovementsDetails needs none because it reads the chosen days
 * from the date range picker store.
 */
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {MovementsDetails} from './byPaymentMethod/MovementsDetails';
import {MovementsDetailsWithProductsLoad} from './withProducts/MovementsDetailsWithProductsLoad';

/** The balance in detail, by payment method where that is switched on. */
export function MovementsDetailsLoad({route}: Pick<ScreenProps<'movementsDetails'>, 'route'>) {
  const {clientStateOn} = useSplitIO(SplitIOTreatmentNames.AppDetailBalanceV2);
  return clientStateOn ? <MovementsDetails /> : <MovementsDetailsWithProductsLoad route={route} />;
}
