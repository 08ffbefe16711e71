import type {Stat, StatsInterval} from '@/modules/Statistics/types';
import {calculateSalesTrend} from '@/modules/Statistics/utils/trends';
import {useComparativeDescription} from './useComparativeDescription';

interface Total {
  value?: number;
  margin?: number | null;
  interval?: StatsInterval;
  calculateTrend?: typeof calculateSalesTrend;
}

/** Describes the total at the head of a detail screen. Unlike the dashboard it leaves out that nothing has changed. */
export function useHeaderStat() {
  const describeComparison = useComparativeDescription();

  return ({value = 0, margin, interval, calculateTrend = calculateSalesTrend}: Total): Stat => ({
    value,
    statTrend: margin ? {percentage: String(margin), trend: calculateTrend(margin)} : undefined,
    comparativeDescription: margin ? describeComparison(interval) : undefined,
  });
}
