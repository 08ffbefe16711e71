/*
 * Draws three rows of amounts: what came in, what went out and, under a divider, the difference in
 * bold. Both inputs pass through `processIsNan` before they are shown or subtracted, so a missing
 * total counts as 0 and can't turn the balance into NaN.
 */
import {useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Divider} from '@/modules/core/design/Divider';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {AmountRow} from '../AmountRow';
import {InfoTooltip} from './InfoTooltip';
import {processIsNan} from './processIsNan';

/** Income, expenses and what remains. */
export function BalanceCardDetails({sale, expense}: {sale?: number; expense?: number}) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.detailMovements'});
  const {semantic, secondary} = useTheme().theme.colors;
  const {formatCurrency} = useFormatCurrency();
  // Expenses are taken as a positive amount and the minus is only put before their text: 100 and
  // 30 show as 100, -30 and 70, while an expense of 0 gets no minus.
  const [income, outcome] = [processIsNan(sale), processIsNan(expense)];

  return (
    <>
      <AmountRow label={t('sale')} amount={formatCurrency(income)} color={semantic.success.success_500} />
      <AmountRow
        label={t('expense')}
        amount={`${outcome === 0 ? '' : '-'}${formatCurrency(outcome)}`}
        color={semantic.danger.danger_500}
      />
      <Divider />
      <AmountRow
        isBold
        label={t('balance')}
        amount={formatCurrency(roundMoney(income - outcome))}
        color={secondary.secondary_500}
      >
        <InfoTooltip label={t('cardToolTipLabel')} labelWidth={180} />
      </AmountRow>
    </>
  );
}
