import {useNavigation} from '@react-navigation/native';
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import {AlertIcon, type AlertIconName} from '@/modules/Alerts/components/AlertIcon';
import {InfoBanner, type InfoBannerType} from '@/modules/Alerts/components/InfoBanner';
import {AlertEventType, AlertIds} from '@/modules/Alerts/types';
import type {Insight, SummaryAlertTrends} from '@/modules/Alerts/utils/alertDetails';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import type {AppNavigation, Screens} from '@/modules/core/navigation/ScreenProps';

type TrendBannerProps = Screens['AlertDetail'] & {insight: Insight};

const useSummaryTexts = () => useLanguageContext().inBox.alerts.summaryDetails;

/** Sales against those of the week or month before. */
export function AlertSummaryTrendBanner({alert, details, insight: {trend, value}}: TrendBannerProps) {
  const texts = useSummaryTexts();
  const {formatCurrency} = useFormatCurrency();
  const change = {
    NEUTRAL: texts.sellsMaintained,
    NEGATIVE: `${texts.sellsDown} ${formatCurrency(value)}`,
    POSITIVE: `${texts.sellsUp} ${formatCurrency(value)}`,
  }[trend];
  const invitation = `\n${trend === 'POSITIVE' ? texts.motivation : ''}${texts.extraIncome}`;

  return (
    <TrendBanner
      trend={trend}
      change={change}
      alertTypeId={alert.alertTypeId}
      invitation={details.extraIncome ? undefined : invitation}
    />
  );
}

/** Expenses against those of the week or month before. */
export function ExpenseTrendBanner({alert, details, insight: {trend, value}}: TrendBannerProps) {
  const navigation = useNavigation<AppNavigation>();
  const texts = useSummaryTexts();
  const {formatCurrency} = useFormatCurrency();
  const {alertTypeId} = alert;
  const {change, motivation} = {
    NEUTRAL: {change: texts.expensesMaintained, motivation: texts.expenseNeutralMotivation},
    NEGATIVE: {change: `${texts.expensesUp} ${formatCurrency(value)}`, motivation: texts.expenseNegativeMotivation},
    POSITIVE: {change: `${texts.expensesDown} ${formatCurrency(value)}`, motivation: texts.expensePositiveMotivation},
  }[trend];

  const openSupplies = () => {
    const args = {type: AlertEventType[alertTypeId], target: 'B2B'};
    NewGlobalEvent({AmplitudeEvents: [{eventName: 'va_alert_cross_sell_cta_opened', args}]});
    navigation.goBack();
    navigation.navigate('B2BRetailers');
  };

  return (
    <TrendBanner
      trend={trend}
      change={change}
      alertTypeId={alertTypeId}
      invitation={details.b2bService ? ` ${motivation} ${texts.b2bCtatext}` : undefined}
      testID="expense-trend-banner"
      onPress={openSupplies}
    />
  );
}

const looks: Record<SummaryAlertTrends, {type: InfoBannerType; icon: AlertIconName}> = {
  NEUTRAL: {type: 'info', icon: 'JuridicalBalance'},
  NEGATIVE: {type: 'error', icon: 'TrendDown'},
  POSITIVE: {type: 'success', icon: 'TrendUp'},
};

interface TrendSentence {
  trend: SummaryAlertTrends;
  change: string;
  alertTypeId: AlertIds;
  invitation?: string;
  testID?: string;
  onPress?: () => void;
}

function TrendBanner({trend, change, alertTypeId, invitation, ...bannerProps}: TrendSentence) {
  const texts = useSummaryTexts();
  const {type, icon} = looks[trend];
  const period = alertTypeId === AlertIds.WEEKLY_TRX_SUMMARY ? texts.comparedLastWeek : texts.comparedLastMonth;

  return (
    <InfoBanner
      {...bannerProps}
      type={type}
      leftIcon={(drawingProps: DrawingProps) => <AlertIcon iconName={icon} {...drawingProps} />}
      title={change}
      message={`${period}.`}
      additionalMessage={invitation}
    />
  );
}
