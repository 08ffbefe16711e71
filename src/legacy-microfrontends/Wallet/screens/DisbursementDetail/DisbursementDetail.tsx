import {Content} from '../../components/foundations/Content';
import {Transaction} from '../../components/icons/Interface';
import {render} from '../../components/rows/entryLook';
import {RotatedTransactionIcon} from '../../components/icons/rotatedIcons';
import {TransactionRow} from '../../components/rows/TransactionRow';
import type {DisbursementDetailRecord} from '../../services/types';
import {SalesList} from '../details/SalesList';
import {DisbursementDetailCard} from './DisbursementDetailCard';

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
        renderSale={({isNegative, description, product, value, date}) => {
          const {color, icon} = isNegative ? render('red', RotatedTransactionIcon) : render('green', Transaction);
          return (
            <TransactionRow
              Icon={icon}
              color={color}
              name={description}
              surname={product}
              value={value}
              time={date}
              state={isNegative ? 'Pagado' : 'Enviado'}
              testID="sales-detail-trx"
            />
          );
        }}
      />
    </Content>
  );
}
