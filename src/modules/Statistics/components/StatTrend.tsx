import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';
import {StatsEnum, StatsTrends} from '@/modules/Statistics/types';
import {getTrendIcon, getTrendVariant} from '@/modules/Statistics/utils/trends';
import {Chip} from './Chip';

interface StatTrendProps {
  /** A number as text; an empty one shows nothing. */
  percentage: string;
  trend?: StatsTrends;
  statType?: StatsEnum;
  withIcon?: boolean;
  testID?: string;
}

/** How much something has changed, and whether that is good. */
export function StatTrend({
  percentage,
  trend = StatsTrends.Neutral,
  statType = StatsEnum.Sales,
  withIcon = true,
  testID = 'stat-trend-chip',
}: StatTrendProps) {
  const {formatQuantity} = useFormatQuantity();
  if (!percentage) return null;

  return (
    <Chip
      text={`${Number(percentage) > 0 ? '+' : ''}${formatQuantity(Number(percentage))}%`}
      variant={getTrendVariant(trend)}
      icon={withIcon ? getTrendIcon(trend, statType) : undefined}
      testID={testID}
    />
  );
}
