import {useNavigation} from '@react-navigation/native';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {Divider} from '../../components/foundations/Divider';
import type {ModalProps} from '../../components/foundations/Modal';
import {BagMoneyFlow, CloseLine} from '../../components/icons/Interface';
import {AmountRow} from '../../components/rows/AmountRow';
import {EVENT_NAME, eventHandler} from '../../events';
import {EXTERNAL_NAVIGATION_ROUTES} from '../../routes';
import {formatValue} from '../../utils/formatCurrency';
import {describeResult} from '../results/describeResult';
import {ResultAction} from '../results/ResultAction';
import {ResultScreen} from '../results/ResultScreen';

const {WALLET_MONEYFLOW_FINISHED, WALLET_MONEYFLOW_REDIRECTION_STARTED} = EVENT_NAME;
const {EXTRA_INCOME_NAVIGATION_STACK, EXTRA_INCOME_WEBVIEW} = EXTERNAL_NAVIGATION_ROUTES;

interface SuccessfulRechargeModalProps extends ModalProps {
  amount: number;
  balanceAvailable: number;
  rechargeId?: string;
  /** Turned over when the user is done, for whoever has to load anew. */
  refresh?: {value: boolean; set: (value: boolean) => void};
  onDismiss?: () => void;
}

export function SuccessfulRechargeModal({
  amount,
  balanceAvailable,
  rechargeId = '',
  refresh,
  onDismiss,
  ...modalProps
}: SuccessfulRechargeModalProps) {
  const {navigate} = useNavigation<AppNavigation>();

  const openExtraIncome = () => {
    onDismiss?.();
    eventHandler(['amplitude', 'braze'], WALLET_MONEYFLOW_REDIRECTION_STARTED);
    navigate(EXTRA_INCOME_NAVIGATION_STACK, {screen: EXTRA_INCOME_WEBVIEW, params: {}});
  };

  const finish = () => {
    onDismiss?.();
    refresh?.set(!refresh.value);
    eventHandler(['amplitude', 'braze'], WALLET_MONEYFLOW_FINISHED);
  };

  return (
    <ResultScreen
      {...modalProps}
      outcome="success"
      {...describeResult.recharged()}
      actions={
        <>
          <ResultAction outcome="success" ghost Icon={BagMoneyFlow} onPress={openExtraIncome}>
            Ir a Ingresos extra
          </ResultAction>
          <ResultAction outcome="success" Icon={CloseLine} onPress={finish}>
            Finalizar
          </ResultAction>
        </>
      }
    >
      <AmountRow label="Dinero disponible" amount={formatValue(balanceAvailable)} />
      <AmountRow label="Cantidad recargada" amount={formatValue(amount)} />
      <Divider.H />
      <AmountRow
        label="Transacción"
        amount={`#${rechargeId}`}
        amountProps={{expand: true, lines: undefined, style: {minWidth: 0, textAlign: 'right'}}}
      />
    </ResultScreen>
  );
}
