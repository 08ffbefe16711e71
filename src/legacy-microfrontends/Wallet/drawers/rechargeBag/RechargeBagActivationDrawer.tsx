import {useNavigation} from '@react-navigation/native';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {Button} from '../../components/buttons/Button';
import {BagMoneyFlow, CheckMark, Coins} from '../../components/icons/Interface';
import {rechargeBagDrawer} from '../../illustrations';
import {ROUTES} from '../../routes';
import {FeatureDrawer, type DrawerProps} from '../FeatureDrawer';

const RECHARGE_BAG_ACTIVATION_DRAWER_FEATURES = [
  {
    Icon: BagMoneyFlow,
    text: 'Haz recargas a tu bolsa de Ingresos extra con el dinero que aún no se envió a tu cuenta',
  },
  {Icon: CheckMark, text: 'Elige el monto a recargar y acepta los términos'},
  {
    Icon: Coins,
    text: 'Al recargar tu bolsa, podrás vender recargas a celular, pines de streaming, apuestas, servicios públicos y más',
  },
];

export function RechargeBagActivationDrawer({open, onClose}: DrawerProps) {
  const {navigate} = useNavigation<AppNavigation>();

  const recharge = () => {
    onClose();
    navigate(ROUTES.WALLET_NAVIGATION_STACK, {screen: ROUTES.MONEY_FLOW});
  };

  return (
    <FeatureDrawer
      open={open}
      onClose={onClose}
      illustration={rechargeBagDrawer}
      title="Genera más ingresos con el saldo de las ventas de tu datáfono"
      features={RECHARGE_BAG_ACTIVATION_DRAWER_FEATURES}
      color="green"
    >
      <Button full onPress={recharge}>
        Recargar mi bolsa
      </Button>
    </FeatureDrawer>
  );
}
