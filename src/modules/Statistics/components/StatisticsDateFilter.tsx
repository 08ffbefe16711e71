import {useTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {Divider} from '@/modules/core/design/Divider';
import {CalendarTab} from '@/modules/Movements/components/CalendarStrip/CalendarTab';
import {useStatsDateRangeLimiter} from './useStatsDateRangeLimiter';

/** The days that the statistics below are of. */
export function StatisticsDateFilter({children}: {children: ReactNode}) {
  const {primary_700} = useTheme().theme.colors.primary;
  const {excludeOptions} = useStatsDateRangeLimiter();

  return (
    <>
      <Divider height={0.4} color={primary_700} />
      <CalendarTab excludeOptions={excludeOptions} />
      {children}
    </>
  );
}
