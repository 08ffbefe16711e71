import {Divider} from '../../components/foundations/Divider';
import {Text} from '../../components/foundations/Text';
import {UnsafeCard} from '../../components/foundations/UnsafeCard';
import {AmountRow} from '../../components/rows/AmountRow';
import {formatValue} from '../../utils/formatCurrency';
import {ArrivalNotice} from './ArrivalNotice';

interface VerifyDisbursementSummaryCardProps {
  subtotal: number;
  disbursementFee: number;
  totalDisbursement: number;
  totalTransactions: number;
}

/** What a quick payout would send, before the user says so. */
export function VerifyDisbursementSummaryCard({
  subtotal,
  disbursementFee,
  totalDisbursement,
  totalTransactions,
}: VerifyDisbursementSummaryCardProps) {
  return (
    <UnsafeCard padding="m">
      <ArrivalNotice />
      <Text bold role="heading" margin={{bottom: 'xs'}}>
        Resumen
      </Text>
      <AmountRow label="Subtotal" amount={formatValue(subtotal)} />
      <AmountRow label="Comisión de envío" amount={formatValue(0 - disbursementFee)} />
      <Divider.H gap="xs" />
      <AmountRow isStrong label="Recibirás" amount={formatValue(totalDisbursement)} />
      <Divider.H gap="xs" />
      <AmountRow label="Transacciones que enviarás" amount={totalTransactions} />
    </UnsafeCard>
  );
}
