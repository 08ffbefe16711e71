import {DateRangeType, type SelectedDateRange} from '@/modules/Movements/types';

interface BalanceReportOptions {
  storeId: string;
  userId: string;
  rangeType: DateRangeType;
  rangeDate: SelectedDateRange;
  locale?: string;
  timezone: string;
}

export const buildBalanceReportPayload = ({
  storeId,
  userId,
  rangeType,
  rangeDate,
  locale = 'es-CO',
  timezone,
}: BalanceReportOptions) => ({
  storeId,
  userId,
  firstDate: rangeDate.startDateTp,
  secondDate: rangeDate.endDateTp,
  type: rangeType === DateRangeType.custom ? 'range' : rangeType,
  timezone,
  locale,
  zoom: '30%',
});

export type BalanceReportPayload = ReturnType<typeof buildBalanceReportPayload>;
