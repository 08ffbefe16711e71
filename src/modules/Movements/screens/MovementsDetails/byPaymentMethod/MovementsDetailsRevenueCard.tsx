/*
 * Shows how the earnings come about, in a card that starts open, or a placeholder of bars while
 * they load.
 */
import {Typography, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {BalanceEarnings} from '@/modules/Movements/repositories/apiBalanceRepository';
import {AmountRow} from '../AmountRow';
import {RevenueLoading} from './loaders';
import {MovementsDetailsCard} from './MovementsDetailsCard';

interface MovementsDetailsRevenueCardProps {
  earnings?: BalanceEarnings;
  isLoading: boolean;
}

/** What the sales earned once the cost of the products is taken off. */
export function MovementsDetailsRevenueCard({earnings, isLoading}: MovementsDetailsRevenueCardProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.detailMovements.balanceDetail.revenueCard'});
  const {danger_500} = useTheme().theme.colors.semantic.danger;
  const {formatCurrency} = useFormatCurrency();
  // Absent earnings read as zeros, so the card can still be drawn once loading has ended without
  // data.
  const {totalSales = 0, productCost = 0, profit = 0} = earnings ?? {};

  // This return comes after the hooks, which React needs to run in the same order on each render.
  if (isLoading) return <RevenueLoading />;

  // The cost arrives as a positive number and is negated before formatting, so 60 appears as
  // '$-60'. The profit is shown as received, even where it differs from sales less cost.
  return (
    <MovementsDetailsCard
      openByDefault
      titleLabel={t('title')}
      totalBalance={profit}
      totalBalanceLabel={t('totalRevenueLabel')}
    >
      <Typography variant="s">{t('description')}</Typography>
      <AmountRow label={t('salesWithProductsLabel')} amount={formatCurrency(totalSales)} />
      <AmountRow label={t('costsLabel')} amount={formatCurrency(-productCost)} color={danger_500} />
    </MovementsDetailsCard>
  );
}
