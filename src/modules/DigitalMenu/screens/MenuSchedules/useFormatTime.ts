import {useFormatDate} from '@/modules/core/format/useFormatDate';

// Any day without a change of the clock does.
const DAY = '2000-01-01';

/** Writes a time of day as "08:00 AM". */
export function useFormatTime() {
  const {formatDate} = useFormatDate();
  return (time: string, formatStr = 'hh:mm a') => formatDate({date: `${DAY}T${time}`, formatStr});
}
