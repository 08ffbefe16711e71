import type {RouteProp} from '@react-navigation/native';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import type {MovementsParamList} from '@/modules/Movements/movementsRoutes';
import {MovementsDetails} from './byPaymentMethod/MovementsDetails';
import {MovementsDetailsLoad as MovementsDetailsWithProducts} from './withProducts/MovementsDetailsLoad';

/** The balance in detail, by payment method where that is switched on. */
export function MovementsDetailsLoad({route}: {route: RouteProp<MovementsParamList, 'movementsDetails'>}) {
  const {clientStateOn} = useSplitIO(SplitIOTreatmentNames.AppDetailBalanceV2);
  return clientStateOn ? <MovementsDetails /> : <MovementsDetailsWithProducts route={route} />;
}
