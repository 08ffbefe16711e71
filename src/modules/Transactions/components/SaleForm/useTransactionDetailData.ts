import {useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import type {TransactionDetailItem} from '@/modules/Transactions/components/TransactionDetail';
import type {Sum} from '@/modules/Transactions/utils/listSums';

interface SaleAmounts {
  /** Before the discount. */
  amount: number;
  discountAmount?: number;
  partialPaymentAmount?: number;
  /** What is charged beside the amount. */
  surcharges?: Sum[];
  profit?: number;
  withProducts?: boolean;
}

/** What the amount on the sale's button is made of. */
export function useTransactionDetailData({
  amount,
  discountAmount = 0,
  partialPaymentAmount = 0,
  surcharges = [],
  profit = 0,
  withProducts = false,
}: SaleAmounts) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {formatCurrency} = useFormatCurrency();
  const {userType} = useSession();
  const {danger, success} = useTheme().theme.colors.semantic;
  const netProfit = roundMoney(profit - discountAmount);
  const items: TransactionDetailItem[] = [];

  if (discountAmount > 0 || partialPaymentAmount || surcharges.length > 0) {
    items.push({label: t('transactionDetail.totalSale'), value: formatCurrency(amount)});
  }
  if (partialPaymentAmount) items.push({label: t('payment'), value: formatCurrency(partialPaymentAmount)});
  if (discountAmount > 0) {
    items.push({label: t('discount'), value: `-${formatCurrency(discountAmount)}`, valueColor: danger.danger_500});
  }
  for (const {key, value} of surcharges) items.push({label: t(key), value: formatCurrency(value)});
  if (partialPaymentAmount) {
    const debt = roundMoney(amount - partialPaymentAmount - discountAmount);
    items.push({label: t('debt'), value: formatCurrency(debt), valueColor: danger.danger_500});
  }
  if (withProducts && userType === ROLE.OWNER) {
    items.push({
      label: t('profit'),
      value: formatCurrency(netProfit),
      valueColor: netProfit > 0 ? success.success_500 : danger.danger_500,
      tooltipContent: t('profitTooltip'),
    });
  }
  return items;
}
