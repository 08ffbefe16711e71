/*
 * Shows the number of products and the cost of the stock, above them a button for reports and one
 * for recording a purchase. The figures come in as props and are formatted here, then handed as
 * finished texts to the card, which does nothing but lay them out. Both actions check the
 * permission when pressed and explain a refusal with a toast, instead of disabling the button.
 */
import {useNavigation} from '@react-navigation/native';
import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';
import {useToast} from '@/modules/core/toast/useToast';
import {ENewExpenseType, ExpenseCategoryType} from '@/modules/Transactions/transactionEnumerations';

interface ProductsSummaryProps {
  /** What the stock has cost. */
  totalCost: number;
  /** How many products there are. */
  totalReferences: number;
}

/** What a shop has in stock, with the ways to its reports and to recording a purchase. */
export function ProductsSummary({totalCost, totalReferences}: ProductsSummaryProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {style} = useThemedStyleAdapter(createStyles);
  const navigation = useNavigation();
  const {formatCurrency} = useFormatCurrency();
  const {formatQuantity} = useFormatQuantity();
  const {isConnected} = useInternetConnection();
  const {isAllowedCreateDebt, isAllowedDownloadInventory} = useCheckAllowedActions();
  const {showToast} = useToast();
  const {showPermissionDeniedToast} = usePermissionsToast();

  // Opening the reports doesn't depend on the connection here, unlike recording a purchase.
  const openReports = () => {
    if (isAllowedDownloadInventory) navigation.navigate('InventoryReports');
    else showToast({type: 'danger', title: t('reports.noPermissions')});
  };
  const recordPurchase = () => {
    // Leaves before anything is touched: a refused user keeps the transaction in progress, and no
    // analytics event is sent.
    if (!isAllowedCreateDebt) return showPermissionDeniedToast();
    // The transaction store is shared with other flows, so it is emptied before the expense form
    // opens; otherwise an unfinished transaction would show up in the purchase.
    transactionStore.getState().resetState();
    createAnalyticsEvent({eventName: EventNames.appInventoryBuying});
    // Opens the form on paid expenses with the category already set and locked, and names the
    // inventory as the place to return to afterwards.
    navigation.navigate('TransactionNewExpense', {
      tabId: ENewExpenseType.PAID,
      category: {id: ExpenseCategoryType.ProductInsumos, disabled: true},
      redirectToAfterCreate: 'Inventory',
    });
  };

  // A cost that isn't a number is shown as zero: Number(undefined) is NaN, and NaN || 0 gives 0.
  // The purchase button is given the same height of 42 as the round button beside it.
  return (
    <View style={style.column}>
      <View style={style.buttons}>
        <RoundedButton
          icon="download"
          size={42}
          iconContainerStyle={style.reports}
          accessibilityLabel={t('reports.downloadReport')}
          onPress={openReports}
        />
        <View style={style.purchase}>
          <PrimaryButton
            size="SMALL"
            icon="BasketIcon"
            text={t('ctaRecordPurchases')}
            disabled={!isConnected}
            containerStyle={style.purchaseBody}
            onPress={recordPurchase}
          />
        </View>
      </View>
      <SummaryCardV2
        titles={{totalReferences: t('totalReferences'), totalCost: t('totalCost')}}
        values={{totalReferences: formatQuantity(totalReferences), totalCost: formatCurrency(Number(totalCost) || 0)}}
      />
    </View>
  );
}

/**
 * Built from the props' keys, so a figure added to ProductsSummaryProps won't compile until it has
 * both a title and a value.
 */
type SummaryTexts = Record<keyof ProductsSummaryProps, string>;

/**
 * Titles and values share their keys, which keeps a label with its own figure. The cost is set in
 * FittingText because an amount can grow too long for its line.
 */
function SummaryCardV2({titles, values}: {titles: SummaryTexts; values: SummaryTexts}) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.card}>
      <View style={style.line}>
        <Typography fontWeight="800">{titles.totalReferences}</Typography>
        <Typography fontWeight="800">{values.totalReferences}</Typography>
      </View>
      <View style={style.line}>
        <Typography fontWeight="800" textStyle={style.title}>
          {titles.totalCost}
        </Typography>
        <FittingText variant="l" fontWeight="800" textStyle={style.cost}>
          {values.totalCost}
        </FittingText>
      </View>
    </View>
  );
}

/**
 * In the cost line the title keeps its width and the amount gives way, so a large sum shrinks
 * instead of squeezing the label.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    column: {gap: spacing.m},
    buttons: {flexDirection: 'row', gap: spacing.xxs, height: resPx(42)},
    reports: {borderRadius: corners.l},
    purchase: {flex: 1},
    purchaseBody: {height: resPx(42)},
    card: {gap: spacing.xxs, padding: spacing.xs, borderRadius: corners.l, backgroundColor: colors.neutrals.white},
    line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.s},
    title: {flexShrink: 0},
    cost: {flexShrink: 1, color: colors.neutrals.gray_900},
  });
