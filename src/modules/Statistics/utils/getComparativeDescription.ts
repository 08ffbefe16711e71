import type {TFunction} from 'i18next';
import {formatDate} from '@/modules/core/format/formatDate';
import {DateRangeEnum, type StatsInterval} from '@/modules/Statistics/types';

export type StatisticsTexts = TFunction<'translation', 'statistics'>;

interface Comparison {
  t: StatisticsTexts;
  /** What the back end has compared the figures with. */
  interval?: StatsInterval;
  /** An instant of the first day they are of. */
  startDate: string;
  locale: string;
}

/** Says what a total is compared with, as "Comparado con el lunes de la semana anterior". */
export function getComparativeDescription({t, interval, startDate, locale}: Comparison) {
  if (!interval?.timeUnit) return '';
  const {timeUnit} = interval;
  const day = formatDate({date: startDate, formatStr: 'EEEE', locale});
  const sentence = t('comparativeDescription', {
    startDate: timeUnit === DateRangeEnum.Today ? t('comparativeStartDay', {day}) : '',
    interval: nameInterval(t, timeUnit),
  });
  // The day may be missing, and brings a blank of its own in one language.
  return sentence.replace(/ +/g, ' ');
}

function nameInterval(t: StatisticsTexts, timeUnit: string) {
  const names: Record<string, string | undefined> = t('comparativeIntervalOptions', {returnObjects: true});
  return names[timeUnit] ?? t('comparativeIntervalDefault');
}
