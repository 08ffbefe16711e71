import {MovementsActions} from '@/modules/Movements/components/MovementsActions';
import {SALE_NAVIGATION_ORIGINS} from '@/modules/Movements/hooks/useSaleNavigation';

/** Records a sale or an expense that is still to be paid. */
export const DebtsFooter = () => <MovementsActions origin={SALE_NAVIGATION_ORIGINS.DEBT} />;
