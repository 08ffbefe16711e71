/*
 * Shows one payment method as a card that starts closed, with sales, payments and expenses leading
 * to its total.
 */
import {useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {PaymentMethodBalance} from '@/modules/Movements/repositories/apiBalanceRepository';
import {AmountRow} from '../AmountRow';
import {MovementsDetailsCard} from './MovementsDetailsCard';

/** What moved by one payment method. */
export function MovementsDetailsPaymentCard({item}: {item: PaymentMethodBalance}) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.detailMovements.balanceDetail'});
  const {danger_500} = useTheme().theme.colors.semantic.danger;
  const {formatCurrency} = useFormatCurrency();

  // The total is the profit that came with the item and is not added up here. With 50 in sales, 7
  // in payments and 16 in expenses, the item is expected to bring 41. Expenses are formatted
  // without a minus; the danger colour marks them as money going out.
  return (
    <MovementsDetailsCard
      titleLabel={item.paymentMethod}
      totalBalance={item.profit}
      totalBalanceLabel={t('totalBalance')}
    >
      <AmountRow label={t('sales')} amount={formatCurrency(item.totalIncome)} />
      <AmountRow label={t('payments')} amount={formatCurrency(item.totalPayments)} />
      <AmountRow label={t('expenses')} amount={formatCurrency(item.totalOutcomes)} color={danger_500} />
    </MovementsDetailsCard>
  );
}
