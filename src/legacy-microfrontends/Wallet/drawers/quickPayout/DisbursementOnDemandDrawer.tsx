import {useNavigation} from '@react-navigation/native';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {Button} from '../../components/buttons/Button';
import {UnsafeBold} from '../../components/foundations/UnsafeBold';
import {useGlobalContext} from '../../context/GlobalContext';
import {useLoadWhen} from '../../hooks/useLoadWhen';
import {walletMoney} from '../../illustrations';
import {ROUTES} from '../../routes';
import {formatValue} from '../../utils/formatCurrency';
import {FeatureDrawer, type DrawerProps} from '../FeatureDrawer';
import {addUpPending} from './addUpPending';
import {DISBURSEMENT_ON_DEMAND_DRAWER_FEATURES} from './features';

/** What must be left to send where the fee says nothing. */
const SMALLEST_PAYOUT = 5000;

/** Presents the quick payout, with the money that it would send now. */
export function DisbursementOnDemandDrawer({open, onClose}: DrawerProps) {
  const {navigate} = useNavigation<AppNavigation>();
  const {sharedServices, sharedLocals, sharedModals} = useGlobalContext();
  const {wallet} = sharedServices;
  const pending = addUpPending(wallet.data);
  useLoadWhen(open, wallet.query);

  const goOn = () => {
    onClose();
    if (pending > (sharedLocals.disbursementFee || SMALLEST_PAYOUT)) {
      navigate(ROUTES.WALLET_NAVIGATION_STACK, {screen: ROUTES.VERIFY_DISBURSEMENT});
    } else {
      void sharedModals.disbursementOnDemandErrorDrawer.open();
    }
  };

  const renderAmount = () => (
    <>
      Envía{' '}
      <UnsafeBold>
        la cantidad de {wallet.loading ? '…' : formatValue(Math.max(0, pending))} que tienes disponible en dinero por
        enviar
      </UnsafeBold>
      , cuando lo necesites a tu cuenta
    </>
  );

  return (
    <FeatureDrawer
      open={open}
      onClose={onClose}
      illustration={walletMoney}
      title="Recibe tu dinero en 30 minutos"
      description={
        wallet.error
          ? 'No pudimos consultar tu dinero por enviar. Revisa tu conexión e inténtalo de nuevo.'
          : renderAmount()
      }
      features={DISBURSEMENT_ON_DEMAND_DRAWER_FEATURES}
      color="yellow"
    >
      {wallet.error ? (
        <Button full onPress={() => void wallet.query()}>
          Volver a intentar
        </Button>
      ) : (
        <Button full loading={wallet.loading} onPress={goOn}>
          Continuar
        </Button>
      )}
    </FeatureDrawer>
  );
}
