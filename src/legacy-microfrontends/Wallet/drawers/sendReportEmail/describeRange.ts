import {IntervalTypes} from '../../enumerations';
import type {ReportRange} from '../../services/types';
import {formatTime} from '../../utils/formatTime';
import {getDateCompensated} from './getDateCompensated';

/** The period in words, empty where it can't be told. */
export function describeRange({startDate, endDate, type}: ReportRange) {
  const write = (date: string, pattern: string) => {
    try {
      return formatTime(getDateCompensated(date), pattern);
    } catch {
      return '';
    }
  };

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
