/*
 * Turns the insights of a weekly or monthly summary into banners, one for sales and one for
 * expenses. The wording, tone and icon come from the helpers in trendTexts, fed with the insight,
 * the store's country and the translations. Only the expense banner can be pressed, and it leads
 * to the suppliers.
 */
import {useNavigation} from '@react-navigation/native';
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import {AlertIcon} from '@/modules/Alerts/components/AlertIcon';
import {InfoBanner} from '@/modules/Alerts/components/InfoBanner';
import {AlertEventType} from '@/modules/Alerts/types';
import type {Insight} from '@/modules/Alerts/utils/alertDetails';
import {
  getBannerType,
  getExpenseSubtitle,
  getExpenseTitle,
  getExtraIncomeText,
  getSellsDynamicText,
  getTimeText,
  getTrendIcon,
} from '@/modules/Alerts/utils/trendTexts';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import type {AppNavigation, Screens} from '@/modules/core/navigation/ScreenProps';

/**
 * The insight is passed apart from the details because the caller has already checked that it is
 * there.
 */
type TrendBannerProps = Screens['AlertDetail'] & {insight: Insight};

const useSummaryTexts = () => useLanguageContext().inBox.alerts.summaryDetails;

/**
 * Both banners get their type from the insight in the same way, and isExpense changes just the
 * choice of icon. The icon is a function, so that the banner can hand over its own drawing props,
 * which are spread last and win.
 */
const getLook = (insight: Insight, {isExpense = false} = {}) => ({
  type: getBannerType(insight),
  leftIcon: (drawingProps: DrawingProps) => (
    <AlertIcon iconName={getTrendIcon(insight, {isExpense})} {...drawingProps} />
  ),
});

/** Sales against those of the week or month before. */
export function AlertSummaryTrendBanner({alert, details, insight}: TrendBannerProps) {
  const texts = useSummaryTexts();
  const {country} = useStoreCountry();

  // The period text gets its full stop here, so the translations should not end in one.
  return (
    <InfoBanner
      {...getLook(insight)}
      title={getSellsDynamicText(insight, country, texts)}
      message={`${getTimeText(alert, texts)}.`}
      additionalMessage={getExtraIncomeText(details, texts)}
    />
  );
}

/** Expenses against those of the week or month before. */
export function ExpenseTrendBanner({alert, details, insight}: TrendBannerProps) {
  const navigation = useNavigation<AppNavigation>();
  const texts = useSummaryTexts();
  const {country} = useStoreCountry();

  // The target sets this event apart from those of the same name that the other alert layouts
  // send.
  const openSupplies = () => {
    const args = {type: AlertEventType[alert.alertTypeId], target: 'B2B'};
    NewGlobalEvent({AmplitudeEvents: [{eventName: 'va_alert_cross_sell_cta_opened', args}]});
    // The sheet is closed first, so that going back from the suppliers does not lead to it again.
    // In the opposite order, goBack would leave the suppliers at once.
    navigation.goBack();
    navigation.navigate('B2BRetailers');
  };

  return (
    <InfoBanner
      {...getLook(insight, {isExpense: true})}
      title={getExpenseTitle(insight, country, texts)}
      message={`${getTimeText(alert, texts)}.`}
      additionalMessage={getExpenseSubtitle(details, texts)}
      testID="expense-trend-banner"
      onPress={openSupplies}
    />
  );
}
