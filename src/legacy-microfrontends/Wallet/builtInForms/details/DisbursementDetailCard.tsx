import {Tag} from '../../components/badges/Tag';
import {Divider} from '../../components/foundations/Divider';
import {Text} from '../../components/foundations/Text';
import {UnsafeCard} from '../../components/foundations/UnsafeCard';
import {AmountRow} from '../../components/rows/AmountRow';
import type {DisbursementDetailRecord} from '../../services/types';
import {formatCurrency} from '../../utils/formatCurrency';
import {EntryDate} from './EntryDate';
import {EntryTitle} from './EntryTitle';

interface DisbursementDetailCardProps {
  disbursementId: string;
  disbursementDate: string;
  disbursementBreakdown: DisbursementDetailRecord['disbursementBreakdown'];
}

export function DisbursementDetailCard({
  disbursementId,
  disbursementDate,
  disbursementBreakdown: {subtotal, subtotalDetail, total},
}: DisbursementDetailCardProps) {
  return (
    <UnsafeCard padding="m">
      <EntryTitle
        tag={
          <Tag size="md" hierarchy="secondary" color="green">
            Enviado
          </Tag>
        }
      >
        {`Transacción: #${disbursementId}`}
      </EntryTitle>
      <Text.Sm>Consignado a tu cuenta</Text.Sm>
      <Divider.H gap="xs" />
      {subtotalDetail.length > 0 && <AmountRow label="Subtotal" amount={formatCurrency(subtotal)} />}
      {subtotalDetail.map(({product, total: amount}, index) => (
        <AmountRow key={index} label={product} amount={formatCurrency(amount)} />
      ))}
      <AmountRow isStrong label="Valor que recibiste" amount={formatCurrency(total)} />
      <Divider.H gap="xs" />
      <EntryDate label="Recibido" date={disbursementDate} />
    </UnsafeCard>
  );
}
