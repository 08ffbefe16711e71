/*
 * Checks which trend and which text the earnings and expenses cards get for different answers of
 * the back end. The texts are stubs, so that expectations name keys and not translations. Each
 * table row is one answer with what should come of it.
 */
import {StatsTrends, type ExpensesStats, type SalesStats} from '@/modules/Statistics/types';
import {createExpensesStat, createSalesStat, type CardTexts} from './createStats';

const {Positive, Negative, Neutral} = StatsTrends;
const interval = {timeUnit: 'week'};
const texts: CardTexts = {
  t: ((key: string) => key) as CardTexts['t'],
  describeComparison: (compared) => compared && 'compared',
};

// A margin of null gives neither trend nor text, even with an interval, while an answer with no
// profit and no margin gives a neutral '0' and the empty text. A margin of 5 without an interval
// shows nothing either.
it.each<{answer: SalesStats; trend?: object; text?: string}>([
  {
    answer: {totalProfit: 8, totalProfitMargin: 12.5, interval},
    trend: {percentage: '12.5', trend: Positive},
    text: 'compared',
  },
  {
    answer: {totalProfit: 0, totalProfitMargin: -100, interval},
    trend: {percentage: '-100', trend: Negative},
    text: 'compared',
  },
  {answer: {totalProfit: 8, totalProfitMargin: null, interval}},
  {answer: {interval}, trend: {percentage: '0', trend: Neutral}, text: 'statsDashboard.earningsEmpty'},
  {answer: {totalProfit: 8, totalProfitMargin: 5}},
])('describes the earnings of $answer', ({answer, trend, text}) => {
  // The earnings come second in the list.
  const [, earnings] = createSalesStat(answer, texts);
  expect([earnings?.statTrend, earnings?.comparativeDescription]).toEqual([trend, text]);
});

// The signs turn round here: -4 is Positive and 7 Negative. A total of 0 keeps its trend but takes
// the empty text, where earnings of 0 with a margin are still compared.
it.each<{answer: ExpensesStats; trend: object; text: string}>([
  {
    answer: {totalExpenses: 8, totalExpensesMargin: -4, interval},
    trend: {percentage: '-4', trend: Positive},
    text: 'compared',
  },
  {
    answer: {totalExpenses: 8, totalExpensesMargin: 7, interval},
    trend: {percentage: '7', trend: Negative},
    text: 'compared',
  },
  {
    answer: {totalExpenses: 0, totalExpensesMargin: -100, interval},
    trend: {percentage: '-100', trend: Positive},
    text: 'statsDashboard.expensesEmpty',
  },
])('describes the expenses of $answer', ({answer, trend, text}) => {
  const {statTrend, comparativeDescription} = createExpensesStat(answer, texts);
  expect([statTrend, comparativeDescription]).toEqual([trend, text]);
});
