/*
 * Puts the calendar above its children and mounts the range limiter, so that wrapping a screen in
 * it is enough to limit its dates.
 */
import type {ReactNode} from 'react';
import {CalendarTab} from '@/modules/Movements/components/CalendarStrip/CalendarTab';
import {useStatsDateRangeLimiter} from './useStatsDateRangeLimiter';

/** The days that the statistics below are of. */
export function StatisticsDateFilter({children}: {children: ReactNode}) {
  const {excludeOptions} = useStatsDateRangeLimiter();

  return (
    <>
      <CalendarTab excludeOptions={excludeOptions} />
      {children}
    </>
  );
}
