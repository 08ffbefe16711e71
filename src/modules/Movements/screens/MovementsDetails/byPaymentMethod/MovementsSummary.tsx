/*
 * Draws the summary card, with sales and expenses side by side and the balance below them. It
 * reads useBalance itself instead of taking props, so it relies on the parent to leave it out when
 * the balance is missing and to retry. While loading, labels and icons stay and just the figures
 * turn into placeholders.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {Divider} from '@/modules/core/design/Divider';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useBalance} from '@/modules/Movements/hooks/useBalance';
import {LabelLoading} from './loaders';

/** Sales, expenses and balance, as the Balance tab shows them for the same days and filters. */
export function MovementsSummary() {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.detailMovements'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const {salesTotal, expensesTotal, balanceTotal, isLoading} = useBalance();

  // All three figures pass through here, so they switch between placeholder and text together.
  const renderFigure = (figure: string, color?: string) =>
    isLoading ? (
      <LabelLoading />
    ) : (
      <FittingText fontWeight="800" color={color}>
        {figure}
      </FittingText>
    );

  // The colour goes to the arrow alone; the figure gets none, unlike the balance below, which is
  // coloured by its sign.
  const renderTotal = (icon: 'incomeArrow' | 'outcomeArrow', color: string, label: string, total: string) => (
    <View style={style.column}>
      <View style={style.label}>
        <AppIcon name={icon} color={color} />
        <Typography variant="s">{label}</Typography>
      </View>
      {renderFigure(total)}
    </View>
  );

  // The minus is put before the formatted expenses, so they are expected as a positive number, and
  // 0 reads '-$0'. A balance of -5 takes the outcome colour, while 0 counts as income.
  return (
    <View style={style.card}>
      <View style={style.totals}>
        {renderTotal('incomeArrow', style.income.color, t('sale'), formatCurrency(salesTotal))}
        <View style={style.upright} />
        {renderTotal('outcomeArrow', style.outcome.color, t('expense'), `-${formatCurrency(expensesTotal)}`)}
      </View>
      <Divider />
      <View style={style.balance}>
        <Typography fontWeight="800">{t('balance')}</Typography>
        <View style={isLoading && style.balanceLoading}>
          {renderFigure(formatCurrency(balanceTotal), (balanceTotal < 0 ? style.outcome : style.income).color)}
        </View>
      </View>
    </View>
  );
}

/**
 * The upright line sets no height: a row stretches its children by default, so it grows as tall as
 * the totals. balanceLoading gives a fixed width because the placeholder bars fill 100% of their
 * parent, which here would otherwise have no width of its own.
 */
function createStyles({colors, corners, spacing}: TallimoTheme) {
  const {neutrals, semantic} = colors;

  return StyleSheet.create({
    card: {padding: spacing.m, gap: spacing.m, borderRadius: corners.l, backgroundColor: neutrals.white},
    totals: {flexDirection: 'row', gap: spacing.m},
    column: {flex: 1, alignItems: 'center', gap: spacing.xxxs},
    label: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxxs},
    upright: {width: StyleSheet.hairlineWidth, backgroundColor: neutrals.gray_400},
    income: {color: semantic.success.success_500},
    outcome: {color: semantic.danger.danger_500},
    balance: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    balanceLoading: {width: resPx(130)},
  });
}
