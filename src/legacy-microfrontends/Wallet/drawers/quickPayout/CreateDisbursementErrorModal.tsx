import {Divider} from '../../components/foundations/Divider';
import {AmountRow} from '../../components/rows/AmountRow';
import {useGlobalContext} from '../../context/GlobalContext';
import {formatValue} from '../../utils/formatCurrency';
import {FailureActions} from '../results/FailureActions';
import {ResultScreen} from '../results/ResultScreen';
import type {PayoutResultProps} from './PayoutResultProps';

export function CreateDisbursementErrorModal({options, onDismiss, ...modalProps}: PayoutResultProps) {
  const {disbursementFee} = useGlobalContext().sharedLocals;

  return (
    <ResultScreen
      {...modalProps}
      outcome="danger"
      title="Hubo un error"
      text="No pudimos procesar el envío rápido a tu cuenta, por favor intenta de nuevo."
      actions={<FailureActions onRetry={onDismiss} />}
    >
      <AmountRow label="Subtotal" amount={formatValue(options?.subTotalDisbursement ?? 0)} />
      <AmountRow label="Comisión de envío" amount={formatValue(0 - disbursementFee)} />
      <Divider.H />
      <AmountRow label="Total a enviar" amount={formatValue(options?.totalDisbursement ?? 0)} />
    </ResultScreen>
  );
}
