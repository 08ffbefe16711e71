import {useTranslation} from 'react-i18next';
import type {StatsInterval} from '@/modules/Statistics/types';
import {getComparativeDescription} from '@/modules/Statistics/utils/getComparativeDescription';
import {useStatisticsQueryParams} from './useStatisticsQueryParams';

/** Says what the figures of the chosen days are compared with, if the back end has compared them. */
export function useComparativeDescription() {
  const {t, i18n} = useTranslation('translation', {keyPrefix: 'statistics'});
  const {startDate} = useStatisticsQueryParams().params;

  return (interval?: StatsInterval) =>
    interval && getComparativeDescription({t, interval, startDate, locale: i18n.language});
}
