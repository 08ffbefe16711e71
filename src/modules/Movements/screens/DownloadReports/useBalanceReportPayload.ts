import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useSession} from '@/modules/core/session/SessionContext';
import type {DateRangeType, SelectedDateRange} from '@/modules/Movements/types';
import {device} from '@/platform/device';
import {buildBalanceReportPayload} from './buildBalanceReportPayload';

export interface ReportRange {
  rangeType: DateRangeType;
  /** Absent while no days are chosen; then there is nothing to report on. */
  rangeDate?: SelectedDateRange;
}

/** Says which balance the back end is to report. */
export function useBalanceReportPayload({rangeType, rangeDate}: ReportRange) {
  const {store, user} = useSession();
  const {locale} = useGlobalContext().country;

  return function createPayload() {
    if (!rangeDate) throw new Error('A report needs its days');
    const timezone = device.timeZone();
    return buildBalanceReportPayload({storeId: store.id, userId: user.id, rangeType, rangeDate, locale, timezone});
  };
}
