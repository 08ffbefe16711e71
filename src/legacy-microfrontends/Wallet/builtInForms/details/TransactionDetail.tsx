import {ScrollView} from 'react-native';
import {Box} from '../../components/foundations/Box';
import {Content} from '../../components/foundations/Content';
import {Divider} from '../../components/foundations/Divider';
import {UnsafeCard} from '../../components/foundations/UnsafeCard';
import {AmountRow} from '../../components/rows/AmountRow';
import {HelpButton} from '../../components/support/HelpButton';
import {WalletTransactionEntryOrigin} from '../../enumerations';
import {formatValue} from '../../utils/formatCurrency';
import {Deductions, type Fees} from './Deductions';
import {EntryDate} from './EntryDate';
import {EntryKind} from './EntryKind';
import {EntryTitle} from './EntryTitle';
import {renderTag} from './renderTag';
import {renderTransactionAlert} from './renderTransactionAlert';

const {DISBURSEMENT_ON_DEMAND, REVIEW} = WalletTransactionEntryOrigin;

interface WalletTransactionDetail {
  status: string;
  /** Before the deductions. */
  subTotal: number;
  fees: Fees;
  total: number;
  date: string;
}

const inferContentByDetail = ({origin}: {origin?: string}) =>
  origin === DISBURSEMENT_ON_DEMAND
    ? {type: 'Comisión', product: 'Mi dinero', date: 'Fecha de devolución'}
    : {type: 'Venta', product: 'Datáfono', date: 'Venta realizada'};

interface TransactionDetailProps {
  transactionId: string;
  transactionOrigin?: string;
  detail: WalletTransactionDetail;
}

/** What becomes of the money of one sale by card terminal. */
export function TransactionDetail({transactionId, transactionOrigin: origin, detail}: TransactionDetailProps) {
  const {status, subTotal, fees, total, date} = detail;
  const state = {origin, failed: status === 'entry.failed', detail: {status}};
  const texts = inferContentByDetail({origin});

  return (
    <Content lined padding="0 m">
      <ScrollView style={{flex: 1}}>
        <UnsafeCard padding="m">
          {renderTransactionAlert(state)}
          <EntryTitle tag={renderTag(state)}>{`Transacción: #${transactionId}`}</EntryTitle>
          <EntryKind type={texts.type} product={texts.product} />
          <Divider.H gap="xs" />
          {origin !== DISBURSEMENT_ON_DEMAND && (
            <>
              <AmountRow label="Subtotal" amount={formatValue(subTotal)} />
              <Divider.H gap="xs" />
              <Deductions fees={fees} />
              <Divider.H gap="xs" />
            </>
          )}
          <AmountRow isStrong label="Total que recibirás" amount={formatValue(total)} />
          <Divider.H gap="xs" />
          <EntryDate label={texts.date} date={date} />
        </UnsafeCard>
      </ScrollView>
      {(state.failed || origin === REVIEW) && (
        <Box margin={{bottom: 'xl'}}>
          <HelpButton />
        </Box>
      )}
    </Content>
  );
}
