import {AmountRow} from '../../components/rows/AmountRow';
import {formatValue} from '../../utils/formatCurrency';
import {describeResult} from '../results/describeResult';
import {FailureActions} from '../results/FailureActions';
import {ResultScreen} from '../results/ResultScreen';
import type {ModalProps} from '../../components/foundations/Modal';

interface RechargeErrorModalProps extends ModalProps {
  amount: number;
  balanceAvailable: number;
  onDismiss: () => void;
}

export function RechargeErrorModal({amount, balanceAvailable, onDismiss, ...modalProps}: RechargeErrorModalProps) {
  return (
    <ResultScreen
      {...modalProps}
      outcome="danger"
      {...describeResult.rechargeFailed()}
      actions={<FailureActions onRetry={onDismiss} />}
    >
      <AmountRow label="Dinero disponible" amount={formatValue(balanceAvailable)} />
      <AmountRow label="Cantidad a recargar" amount={formatValue(amount)} />
    </ResultScreen>
  );
}
