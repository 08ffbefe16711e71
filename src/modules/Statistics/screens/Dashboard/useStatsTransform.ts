/*
 * Picks the card maker for each answer and gives them all the same translator and comparison text,
 * which only hooks can supply. An undefined answer adds no card, so the list grows as requests
 * come in.
 */
import {useTranslation} from 'react-i18next';
import {useComparativeDescription} from '@/modules/Statistics/hooks/useComparativeDescription';
import type {EmployeesStats, ExpensesStats, SalesStats, TipsStat} from '@/modules/Statistics/types';
import {createEmployeesStat, createExpensesStat, createSalesStat, createTipsStat} from './createStats';

interface StatsAnswers {
  salesStatsData?: SalesStats;
  expensesStatsData?: ExpensesStats;
  employeesStatsData?: EmployeesStats;
  tipsStatsData?: TipsStat[];
}

/** Makes cards of the answers that are there. */
export function useStatsTransform(answers: StatsAnswers) {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics'});
  const describeComparison = useComparativeDescription();
  const {salesStatsData, expensesStatsData, employeesStatsData, tipsStatsData} = answers;
  const texts = {t, describeComparison};

  // Sales are spread directly because their maker returns an array; the others return one card. An
  // empty tips array is truthy and still makes a card, with the value 0.
  return [
    ...(salesStatsData ? createSalesStat(salesStatsData, texts) : []),
    ...(expensesStatsData ? [createExpensesStat(expensesStatsData, texts)] : []),
    ...(employeesStatsData ? [createEmployeesStat(employeesStatsData, texts)] : []),
    ...(tipsStatsData ? [createTipsStat(tipsStatsData, texts)] : []),
  ];
}
