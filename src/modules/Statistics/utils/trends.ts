import type {AppIconName} from '@/modules/core/design/icons/Icons';
import {StatsEnum, StatsTrends} from '@/modules/Statistics/types';

const {Neutral, Negative, Positive} = StatsTrends;

/** More sales are good. */
export function calculateSalesTrend(margin?: number | null): StatsTrends {
  if (!margin) return Neutral;
  return margin > 0 ? Positive : Negative;
}

/** More expenses are not. */
export const calculateExpenseTrend = (margin?: number | null) => calculateSalesTrend(margin && -margin);

/** The arrow follows the number. */
export function getTrendIcon(trend: StatsTrends, statType: StatsEnum): AppIconName {
  if (trend === Neutral) return 'equal';
  const isRising = (trend === Positive) === (statType !== StatsEnum.Expenses);
  return isRising ? 'statsTrendUp' : 'statsTrendDown';
}

/** The colour tells whether that is good. */
export const getTrendVariant = (trend: StatsTrends) => (trend === Negative ? 'danger' : 'success');
