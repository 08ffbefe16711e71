import {roundMoney} from '@/modules/core/format/roundMoney';
import {Tag} from '../../components/badges/Tag';
import {Divider} from '../../components/foundations/Divider';
import {Text} from '../../components/foundations/Text';
import {UnsafeCard} from '../../components/foundations/UnsafeCard';
import {AmountRow} from '../../components/rows/AmountRow';
import type {DisbursementDetailRecord} from '../../services/types';
import {formatCurrency} from '../../utils/formatCurrency';
import {ArrivalNotice} from './ArrivalNotice';
import {EntryDate} from './EntryDate';
import {EntryTitle} from './EntryTitle';

interface DisbursementOnDemandDetailCardProps {
  disbursementId: string;
  disbursementDate: string;
  disbursementBreakdown: DisbursementDetailRecord['disbursementBreakdown'];
  hasArrived: boolean;
  calculateTotalTransactions?: number;
}

export function DisbursementOnDemandDetailCard({
  disbursementId,
  disbursementDate,
  disbursementBreakdown: {subtotal, subtotalDetail, total},
  hasArrived,
  calculateTotalTransactions,
}: DisbursementOnDemandDetailCardProps) {
  return (
    <UnsafeCard padding="m">
      {!hasArrived && <ArrivalNotice />}
      <EntryTitle
        tag={
          <Tag size="md" hierarchy="secondary" color={hasArrived ? 'green' : 'blue'}>
            {hasArrived ? 'Enviado' : 'En camino'}
          </Tag>
        }
      >
        {`Consignación: #${disbursementId}`}
      </EntryTitle>
      <Text.Sm>Envío rápido a tu cuenta</Text.Sm>
      <Divider.H gap="xs" />
      {subtotalDetail.length > 0 && <AmountRow label="Subtotal" amount={formatCurrency(subtotal)} />}
      <AmountRow label="Comisión de envío" amount={formatCurrency(roundMoney(total - subtotal))} />
      <Divider.H gap="xs" />
      <AmountRow isStrong label={hasArrived ? 'Recibiste' : 'Recibirás'} amount={formatCurrency(total)} />
      <Divider.H gap="xs" />
      <AmountRow
        label={hasArrived ? 'Transacciones que recibiste' : 'Transacciones que recibirás'}
        amount={calculateTotalTransactions}
      />
      <Divider.H gap="xs" />
      <EntryDate label="Enviado" date={disbursementDate} />
    </UnsafeCard>
  );
}
