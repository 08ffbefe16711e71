/*
 * Draws two sections, one for sales and one for expenses, with a divider between them.
 * `renderTotals` splits the totals of a section into two groups, the movements themselves and
 * their partial payments, and `renderGroup` writes each group as a counted heading over a cash row
 * and a row for other means. Totals that are missing, whole or in part, end up as zeros.
 */
import {Typography, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Divider} from '@/modules/core/design/Divider';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {BalanceDetailTotals} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {AmountRow} from '../AmountRow';
import {processIsNan} from './processIsNan';
import {Section} from './Section';

/**
 * Each field may be absent, which lets an empty object stand in for totals that haven't come.
 */
type Totals = Partial<BalanceDetailTotals>;
/** The names of the texts for what is counted. */
type Counted = 'sales' | 'expensesLabel' | 'payments';

interface IncomeAndExpenseSummaryProps {
  totalsSalesResponse?: Totals;
  totalsExpensesResponse?: Totals;
}

/** Sales and expenses, each with its partial payments, in cash and by other means. */
export function IncomeAndExpenseSummary({
  totalsSalesResponse = {},
  totalsExpensesResponse = {},
}: IncomeAndExpenseSummaryProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.detailMovements'});
  const {success, danger} = useTheme().theme.colors.semantic;
  const {formatCurrency} = useFormatCurrency();

  // The singular text is chosen by the count as it came: 1 takes `one.sales`, while 0, 2 or a
  // missing count, which shows as 0, take `sales`.
  const renderGroup = (count: number | undefined, name: Counted, cash?: number, other?: number) => (
    <>
      <Typography variant="s" fontWeight="800">
        {`${processIsNan(count)} ${t(count === 1 ? `one.${name}` : name)}`}
      </Typography>
      <AmountRow label={t('cash')} amount={formatCurrency(processIsNan(cash))} />
      <AmountRow label={t('other')} amount={formatCurrency(processIsNan(other))} />
    </>
  );

  // Only the first group is named by the caller; partial payments have the same name under sales
  // and under expenses.
  const renderTotals = (totals: Totals, name: Counted) => (
    <>
      {renderGroup(totals.transactionsCount, name, totals.cashAmount, totals.noCashAmount)}
      {renderGroup(totals.paymentsCount, 'payments', totals.cashAmountPayments, totals.noCashAmountPayments)}
    </>
  );

  return (
    <>
      <Section icon="arrowUp" iconColor={success.success_500} title={t('summaryLabel')}>
        {renderTotals(totalsSalesResponse, 'sales')}
      </Section>
      <Divider />
      <Section icon="arrowDown" iconColor={danger.danger_500} title={t('summaryExpenses')}>
        {renderTotals(totalsExpensesResponse, 'expensesLabel')}
      </Section>
    </>
  );
}
