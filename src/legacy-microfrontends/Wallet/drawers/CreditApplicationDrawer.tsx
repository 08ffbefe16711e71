import {useNavigation} from '@react-navigation/native';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {Button} from '../components/buttons/Button';
import {Text} from '../components/foundations/Text';
import {UnsafeBold} from '../components/foundations/UnsafeBold';
import {Balance, Calendar, Mail, Money} from '../components/icons/Interface';
import {EVENT_NAME, eventHandler} from '../events';
import {walletMoney} from '../illustrations';
import {ROUTES} from '../routes';
import {FeatureDrawer, type DrawerProps} from './FeatureDrawer';

const CREDIT_APPLICATION_FEATURES = [
  {
    Icon: Money,
    text: (
      <>
        Solicita hasta <UnsafeBold>$8.000.000 COP</UnsafeBold>
      </>
    ),
  },
  {
    Icon: Calendar,
    text: (
      <>
        Paga tu crédito en <UnsafeBold>3 meses</UnsafeBold>
      </>
    ),
  },
  {Icon: Balance, text: 'Llena la solicitud con tus datos'},
  {Icon: Mail, text: 'Daremos seguimiento a tu solicitud vía Whatsapp y correo electrónico'},
];

export function CreditApplicationDrawer({open, onClose}: DrawerProps) {
  const {navigate} = useNavigation<AppNavigation>();

  const apply = () => {
    onClose();
    eventHandler(['amplitude'], EVENT_NAME.WALLET_CREDIT_ACQUISITION_STARTED);
    navigate(ROUTES.WALLET_NAVIGATION_STACK, {screen: ROUTES.WALLET_CREDIT_WEBVIEW});
  };

  return (
    <FeatureDrawer
      open={open}
      onClose={onClose}
      illustration={walletMoney}
      title={
        <>
          Solicita tu crédito
          <Text.L>{' hoy y\n'}</Text.L>
          haz crecer tu negocio
          <Text.L> con Tallimo</Text.L>
        </>
      }
      features={CREDIT_APPLICATION_FEATURES}
      color="green"
    >
      <Button full onPress={apply}>
        Quiero mi crédito
      </Button>
    </FeatureDrawer>
  );
}
