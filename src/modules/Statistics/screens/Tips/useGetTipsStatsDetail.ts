import {useTranslation} from 'react-i18next';
import {useStats} from '@/modules/Statistics/hooks/useStats';
import {apiStatisticsRepository} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {getTipsStats} from '@/modules/Statistics/repositories/useCases';
import {TipsEnum} from '@/modules/Statistics/types';

export function useGetTipsStatsDetail() {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics.tipCategories'});
  const query = useStats('tips-stats-detail', getTipsStats(apiStatisticsRepository));
  const titles: Record<string, string> = {
    [TipsEnum.AllTips]: t('allTips'),
    [TipsEnum.Cash]: t('cash'),
    [TipsEnum.Mpos]: t('pos'),
    [TipsEnum.BankTransfer]: t('bankTransfer'),
  };
  const categories = query.data ?? [];
  const hasTips = categories.some(({id, amount}) => id === TipsEnum.AllTips && amount);

  return {
    query,
    tips: hasTips ? categories.map((tip) => ({...tip, title: titles[tip.id]})) : [],
    isEmpty: !hasTips,
  };
}
