import {Tag} from '../../components/badges/Tag';
import {Content} from '../../components/foundations/Content';
import {Divider} from '../../components/foundations/Divider';
import {UnsafeCard} from '../../components/foundations/UnsafeCard';
import {AmountRow} from '../../components/rows/AmountRow';
import {WalletTransactionEntryOrigin} from '../../enumerations';
import type {WalletParamList} from '../../routes';
import {formatValue} from '../../utils/formatCurrency';
import {EntryDate} from './EntryDate';
import {EntryKind} from './EntryKind';
import {EntryTitle} from './EntryTitle';

type NegativeEntry = WalletParamList['negative-entry-detail']['item'];

const inferContentByEntryItem = ({origin}: Pick<NegativeEntry, 'origin'>) =>
  origin === WalletTransactionEntryOrigin.DISBURSEMENT_ON_DEMAND
    ? {date: 'Cobrado', type: 'Comisión', product: 'Mi dinero', amount: 'Monto de comisión'}
    : {date: 'Enviado', type: 'Recarga', product: 'Ingresos extra', amount: 'Monto recargado'};

interface NegativeEntryDetailProps {
  detail: NegativeEntry;
  negativeEntryId: string;
}

/** Money that was taken from what the store is to receive. */
export function NegativeEntryDetail({detail, negativeEntryId}: NegativeEntryDetailProps) {
  const texts = inferContentByEntryItem(detail);

  return (
    <Content lined padding="0 m">
      <UnsafeCard padding="m">
        <EntryTitle
          tag={
            <Tag size="sm" hierarchy="secondary" color="red">
              PAGADO
            </Tag>
          }
        >
          {`Transacción: #${negativeEntryId}`}
        </EntryTitle>
        <EntryKind type={texts.type} product={texts.product} />
        <Divider.H gap="xs" />
        <AmountRow label={texts.amount} amount={formatValue(0 - detail.value)} />
        <Divider.H gap="xs" />
        <EntryDate label={texts.date} date={detail.date} />
      </UnsafeCard>
    </Content>
  );
}
