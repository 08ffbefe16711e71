import {subDays} from 'date-fns/subDays';
import {convertUTCToLocalTime} from '@/modules/core/format/convertUTCToLocalTime';
import {useFormatDate} from '@/modules/core/format/useFormatDate';
import {useStoreTimeZone} from '@/modules/core/format/useStoreTimeZone';

/** Writes dates of alerts as the store's clocks show them. An invalid date gives no text. */
export function useFormatAlertDate() {
  const timeZone = useStoreTimeZone();
  const {formatDate} = useFormatDate();

  return (instant: string, formatStr = 'd MMMM yyyy hh:mm a', daysEarlier = 0) => {
    const date = subDays(convertUTCToLocalTime(instant, timeZone), daysEarlier);
    return Number.isNaN(date.getTime()) ? '' : formatDate({date, formatStr});
  };
}
