import {Content} from '../../components/foundations/Content';
import type {DisbursementDetailRecord} from '../../services/types';
import {DisbursementDetailCard} from './DisbursementDetailCard';
import {SalesList} from './SalesList';

interface DisbursementDetailProps {
  detail: DisbursementDetailRecord;
  disbursementId: string;
}

/** A payout to the store's bank account and the sales that it paid. */
export function DisbursementDetail({detail, disbursementId}: DisbursementDetailProps) {
  return (
    <Content lined padding="0 m">
      <SalesList
        header={
          <DisbursementDetailCard
            disbursementId={disbursementId}
            disbursementDate={detail.date}
            disbursementBreakdown={detail.disbursementBreakdown}
          />
        }
        title="Ventas recibidas en esta consignación"
        sales={detail.salesDetail}
        surname="product"
        state="Enviado"
        color="green"
      />
    </Content>
  );
}
