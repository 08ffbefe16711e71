/*
 * Turns the picked dates, the device's time zone and the session's store into the parameters of a
 * statistics request. In useStats and useStatsDetail they are also part of the query key, so that
 * a change in one of them makes another query. The dates come from a store that the calendar
 * shares.
 */
import {useIsFocused} from '@react-navigation/native';
import {useSession} from '@/modules/core/session/SessionContext';
import {useDateRangePicker} from '@/modules/Movements/stores/dateRangePickerStore';
import type {DateRangeType} from '@/modules/Movements/types';
import type {StatsQueryParams} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {DateRangeEnum} from '@/modules/Statistics/types';
import {device} from '@/platform/device';

const timeUnitAdapter: Record<DateRangeType, DateRangeEnum> = {
  day: DateRangeEnum.Today,
  week: DateRangeEnum.Week,
  month: DateRangeEnum.Month,
  year: DateRangeEnum.Custom,
  personalized: DateRangeEnum.Custom,
};

/** What the statistics of the chosen days are asked for, and whether they are: only by the screen in front. */
export function useStatisticsQueryParams() {
  const {store} = useSession();
  const isFocused = useIsFocused();
  // While dateRangeType is already month and selectedKind still week, isSettled is false, and the
  // old days aren't asked for.
  const {selectedDate, selectedKind, isSettled} = useDateRangePicker((state) => ({
    selectedDate: state.selectedDate,
    selectedKind: state.selectedKind,
    isSettled: state.selectedDate !== undefined && state.selectedKind === state.dateRangeType,
  }));
  // The empty texts only satisfy the types: without a selectedDate isEnabled is false.
  const {startDate = '', endDate = ''} = selectedDate ?? {};

  const params: StatsQueryParams = {
    startDate,
    endDate,
    timeUnit: timeUnitAdapter[selectedKind],
    timezone: device.timeZone(),
    storeId: store.id,
  };
  return {params, isEnabled: isFocused && isSettled};
}
