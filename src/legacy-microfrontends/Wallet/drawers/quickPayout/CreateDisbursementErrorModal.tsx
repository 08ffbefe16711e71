import {Divider} from '../../components/foundations/Divider';
import {AmountRow} from '../../components/rows/AmountRow';
import {formatValue} from '../../utils/formatCurrency';
import {describeResult} from '../results/describeResult';
import {FailureActions} from '../results/FailureActions';
import {ResultScreen} from '../results/ResultScreen';
import {PayoutAmounts} from './PayoutAmounts';
import type {PayoutResultProps} from './PayoutResultProps';

export function CreateDisbursementErrorModal({options, onDismiss, ...modalProps}: PayoutResultProps) {
  return (
    <ResultScreen
      {...modalProps}
      outcome="danger"
      {...describeResult.payoutFailed()}
      actions={<FailureActions onRetry={onDismiss} />}
    >
      <PayoutAmounts options={options} />
      <Divider.H />
      <AmountRow label="Total a enviar" amount={formatValue(options?.totalDisbursement ?? 0)} />
    </ResultScreen>
  );
}
