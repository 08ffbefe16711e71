import {Content} from '../../components/foundations/Content';
import {Transaction} from '../../components/icons/Interface';
import {RotatedTransactionIcon} from '../../components/icons/rotatedIcons';
import {render} from '../../components/rows/entryLook';
import {TransactionRow} from '../../components/rows/TransactionRow';
import type {DisbursementDetailRecord} from '../../services/types';
import {SalesList} from '../details/SalesList';
import {DisbursementOnDemandDetailCard} from './DisbursementOnDemandDetailCard';

interface DisbursementOnDemandDetailProps {
  detail: DisbursementDetailRecord;
  disbursementId: string;
}

/** A quick payout: its fee, and what it took along. */
export function DisbursementOnDemandDetail({detail, disbursementId}: DisbursementOnDemandDetailProps) {
  const hasArrived = detail.status === 'disbursement.succeeded';
  const arrival = hasArrived ? 'Enviado' : 'En camino';

  return (
    <Content lined padding="0 m">
      <SalesList
        header={
          <DisbursementOnDemandDetailCard
            disbursementId={disbursementId}
            disbursementDate={detail.date}
            disbursementBreakdown={detail.disbursementBreakdown}
            hasArrived={hasArrived}
            calculateTotalTransactions={detail.salesDetail?.filter(({isNegative}) => isNegative === false).length}
          />
        }
        title="Detalle de las transacciones"
        sales={detail.salesDetail}
        renderSale={({isNegative, description, concept, value, date}) => {
          const {color, icon} = isNegative ? render('red', RotatedTransactionIcon) : render('blue', Transaction);
          return (
            <TransactionRow
              Icon={icon}
              color={color}
              name={description}
              surname={concept}
              value={value}
              time={date}
              state={isNegative ? 'Pagado' : arrival}
              testID="sales-detail-trx"
            />
          );
        }}
      />
    </Content>
  );
}
