import {Divider} from '../../components/foundations/Divider';
import {AmountRow} from '../../components/rows/AmountRow';
import {formatValue} from '../../utils/formatCurrency';
import {FailureActions} from '../results/FailureActions';
import {ResultScreen} from '../results/ResultScreen';
import {PayoutAmounts} from './PayoutAmounts';
import type {PayoutResultProps} from './PayoutResultProps';

export function CreateDisbursementErrorModal({options, onDismiss, ...modalProps}: PayoutResultProps) {
  return (
    <ResultScreen
      {...modalProps}
      outcome="danger"
      title="Hubo un error"
      text="No pudimos procesar el envío rápido a tu cuenta, por favor intenta de nuevo."
      actions={<FailureActions onRetry={onDismiss} />}
    >
      <PayoutAmounts options={options} />
      <Divider.H />
      <AmountRow label="Total a enviar" amount={formatValue(options?.totalDisbursement ?? 0)} />
    </ResultScreen>
  );
}
