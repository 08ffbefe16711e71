import {useNavigation} from '@react-navigation/native';
import {ScrollView} from 'react-native';
import {Button} from '../../components/buttons/Button';
import {EmptyStateView} from '../../components/states/EmptyStateView';
import {useGlobalContext} from '../../context/GlobalContext';
import {ROUTES, type WalletNavigation} from '../../routes';

/** Stands in the place of the quick payouts that there are none of. */
export function EmptyState() {
  const {navigate} = useNavigation<WalletNavigation>();
  const {openDisbursementOnDemandDrawer} = useGlobalContext().sharedActions;

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <EmptyStateView type="NOT_FOUND_DISBURSEMENTS" sourceScreen={ROUTES.WALLET_HOME}>
        <Button full size="sm" margin={{top: 'm'}} onPress={() => navigate(ROUTES.CONSIGMENT_HISTORY)}>
          Ver consignaciones recibidas
        </Button>
        <Button full size="sm" hierarchy="secondary" margin="xs 0" onPress={openDisbursementOnDemandDrawer}>
          Realizar un envío rápido
        </Button>
      </EmptyStateView>
    </ScrollView>
  );
}
