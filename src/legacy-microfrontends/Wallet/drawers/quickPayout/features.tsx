import {UnsafeBold} from '../../components/foundations/UnsafeBold';
import {Calendar, Coins, Info, Money} from '../../components/icons/Interface';
import {useGlobalContext} from '../../context/GlobalContext';
import {formatValue} from '../../utils/formatCurrency';

function Fee() {
  const {disbursementFee} = useGlobalContext().sharedLocals;

  return (
    <>
      Paga una comisión de <UnsafeBold>{formatValue(disbursementFee)}</UnsafeBold> por cada envío que realices.
    </>
  );
}

const TERMS = [
  {Icon: Money, text: <Fee />},
  {Icon: Coins, text: 'La comisión se descontará del dinero que envíes a tu cuenta.'},
  {Icon: Info, text: 'Solo te enviaremos el dinero que tengas en "por enviar".'},
];

export const DISBURSEMENT_ON_DEMAND_DRAWER_FEATURES = [
  {
    Icon: Calendar,
    text: 'Transfiere cualquier día, incluso fines y festivos, y recibe tu dinero en poco tiempo.',
  },
  ...TERMS,
];

export const DISBURSEMENT_ON_DEMAND_ERROR_DRAWER_FEATURES = [
  {
    Icon: Calendar,
    text: (
      <>
        Transfiere cualquier día, incluso fines y festivos, y <UnsafeBold>recibe tu dinero en 30 minutos.</UnsafeBold>
      </>
    ),
  },
  ...TERMS,
];
