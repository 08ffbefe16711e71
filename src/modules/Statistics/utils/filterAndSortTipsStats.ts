import {TipsEnum, type TipsStat} from '@/modules/Statistics/types';

const SHOWN: string[] = [TipsEnum.AllTips, TipsEnum.Cash, TipsEnum.Mpos, TipsEnum.BankTransfer];

/** The categories that the app shows, in its order. */
export const filterAndSortTipsStats = (tips: TipsStat[] | null) =>
  (tips ?? [])
    .map((tip) => ({...tip, order: SHOWN.indexOf(tip.id)}))
    .filter(({order}) => order >= 0)
    .sort((first, second) => first.order - second.order);
