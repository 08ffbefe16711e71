import {IntervalTypes} from '../../enumerations';
import type {ReportRange} from '../../services/types';
import {formatTime} from '../../utils/formatTime';

/** Its days are those on the clock, also where the phone is hours away from UTC. */
const write = (date: string, pattern: string) => formatTime(date.replace('Z', ''), pattern);

/** The period in words, empty where it can't be told. */
export function describeRange({startDate, endDate, type}: ReportRange) {
  switch (type) {
    case IntervalTypes.DAYS:
    case IntervalTypes.SELECT_MANUALLY:
      return write(startDate, 'dd MMMM');
    case IntervalTypes.WEEKS:
      return `${write(startDate, 'dd MMM')} - ${write(endDate, 'dd MMM')}`;
    case IntervalTypes.MONTHS:
      return write(startDate, 'MMMM yyyy');
    default:
      return '';
  }
}
