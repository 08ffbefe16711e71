import {subDays} from 'date-fns/subDays';
import {convertUTCToLocalTime} from '@/modules/core/format/convertUTCToLocalTime';
import {useFormatDate} from '@/modules/core/format/useFormatDate';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';

/** Writes dates of alerts as the store's clocks show them, wherever the phone is. An invalid date gives no text. */
export function useFormatAlertDate() {
  const {timeZone} = useStoreCountry().country;
  const {formatDate} = useFormatDate();

  return (instant: string, formatStr = 'd MMMM yyyy hh:mm a', daysEarlier = 0) => {
    const date = subDays(convertUTCToLocalTime(instant, timeZone), daysEarlier);
    return Number.isNaN(date.getTime()) ? '' : formatDate({date, formatStr});
  };
}
