/*
 * Shows how many products were sold, the amount of those sales, their cost and the estimated
 * earnings. The cost isn't part of the response: it is worked out from sales and gains, then taken
 * off the sales again for the last row. Missing numbers count as 0 at each step that shows them.
 */
import {Typography} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Divider} from '@/modules/core/design/Divider';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {AmountRow} from '../AmountRow';
import {InfoTooltip} from './InfoTooltip';
import {processIsNan} from './processIsNan';
import {Section} from './Section';

/** The sales with products: how many, their amount, and what is left of it after the products' cost. */
export interface ProfitsBalance {
  stockCount?: number;
  stockSales?: number;
  stockGains?: number;
}

/**
 * The default covers undefined only, so the destructuring below would throw on null.
 */
export function ProductSummary({productsResponse = {}}: {productsResponse?: ProfitsBalance}) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.detailMovements'});
  const {formatCurrency} = useFormatCurrency();
  const {stockCount, stockSales, stockGains} = productsResponse;
  const sales = processIsNan(stockSales);
  // With sales of 100 and gains of 30 the cost is 70, shown as -70, and the last row comes back to
  // 100 - 70 = 30. `processIsNan` goes outermost because `Number(undefined)` is NaN and would
  // spread through the subtraction.
  const cost = processIsNan(roundMoney(Number(stockSales) - Number(stockGains)));

  return (
    <Section icon="product" title={t('productsEarnings')}>
      <Typography variant="s">{t('subtitleProducts')}</Typography>
      <Typography variant="s">
        {`${t('saleProductLabelFirst')} ${processIsNan(stockCount)} ${t(`${stockCount === 1 ? 'one.' : ''}saleProductLabelSecond`)}`}
      </Typography>
      <AmountRow label={t('salesLabel')} amount={formatCurrency(sales)} />
      <AmountRow label={t('costsLabel')} amount={`-${formatCurrency(cost)}`} />
      <Divider />
      <AmountRow isBold label={t('estimatedLabel')} amount={formatCurrency(roundMoney(sales - cost))}>
        <InfoTooltip label={t('productToolTipLabel')} labelWidth={190} />
      </AmountRow>
    </Section>
  );
}
