import {Content} from '../../components/foundations/Content';
import type {DisbursementDetailRecord} from '../../services/types';
import {DisbursementOnDemandDetailCard} from './DisbursementOnDemandDetailCard';
import {SalesList} from './SalesList';

interface DisbursementOnDemandDetailProps {
  detail: DisbursementDetailRecord;
  disbursementId: string;
}

/** A quick payout: its fee, and what it took along. */
export function DisbursementOnDemandDetail({detail, disbursementId}: DisbursementOnDemandDetailProps) {
  const hasArrived = detail.status === 'disbursement.succeeded';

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
        surname="concept"
        state={hasArrived ? 'Enviado' : 'En camino'}
        color={hasArrived ? 'green' : 'blue'}
      />
    </Content>
  );
}
