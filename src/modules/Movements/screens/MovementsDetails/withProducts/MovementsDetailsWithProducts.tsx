/*
 * Picks one of three views: a notice that there is no connection, a failure notice with a button
 * to try again, or the scrolling page itself. The page puts the capitalized name of the range over
 * two bordered blocks. The first block hands the same totals to the balance card and to the
 * summary below it, and the second shows what products earned. Nothing is fetched here: data,
 * failure and the way to retry come from the caller.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, TouchableOpacity, View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Divider} from '@/modules/core/design/Divider';
import {AppImage} from '@/modules/core/design/images/AppImage';
import type {BalanceDetailTotals} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {BalanceCardDetails} from './BalanceCardDetails';
import {getCapitalizeEveryWord} from './getCapitalizeEveryWord';
import {IncomeAndExpenseSummary} from './IncomeAndExpenseSummary';
import {ProductSummary, type ProfitsBalance} from './ProductSummary';
import {Section} from './Section';

interface MovementsDetailsWithProductsProps {
  /**
   * May be missing even when the page is drawn; `ProductSummary` then falls back to an empty
   * object and shows zeros.
   */
  productsResponse?: ProfitsBalance;
  hasErrorOnFetch: boolean;
  /**
   * Serves two places: `amount` goes to the balance card, while the counts and the split between
   * cash and other means go to the summary.
   */
  totalsSalesResponse?: Partial<BalanceDetailTotals>;
  totalsExpensesResponse?: Partial<BalanceDetailTotals>;
  /** What the range is called. */
  dateBadge: string;
  /**
   * Runs only from the button of the failure notice; the notice without a connection offers no
   * retry.
   */
  fetchData: () => void;
}

export function MovementsDetailsWithProducts({
  productsResponse,
  hasErrorOnFetch,
  totalsSalesResponse,
  totalsExpensesResponse,
  dateBadge,
  fetchData,
}: MovementsDetailsWithProductsProps) {
  // The hooks stay above the early returns below, since React needs the same hooks in the same
  // order at each render.
  const {t} = useTranslation('translation', {keyPrefix: 'movements.detailMovements'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {isConnected} = useInternetConnection();

  // Comes before the check for a failure, so a device that is offline gets the notice about its
  // connection even when a request has failed too. It also hides data that is already there.
  if (!isConnected) {
    return (
      <View style={style.state}>
        <AppImage source="core.wifiOff" resizeMode="contain" style={style.statePicture} />
        <Typography textStyle={style.stateText}>{t('internet')}</Typography>
      </View>
    );
  }

  // One flag stands for all the requests, so a single failure replaces the whole page and not just
  // the block that it belongs to.
  if (hasErrorOnFetch) {
    return (
      <View style={style.state}>
        <AppImage source="core.errorYellow" resizeMode="contain" style={style.statePicture} />
        <Typography textStyle={style.stateText}>{t('fetchErrorLabel')}</Typography>
        <TouchableOpacity accessibilityRole="button" onPress={fetchData} style={style.retry}>
          <Typography fontWeight="800" textStyle={style.retryLabel}>
            {t('retryLabel')}
          </Typography>
          <AppImage source="modules.movements.reload" style={style.retryPicture} />
        </TouchableOpacity>
      </View>
    );
  }

  // Totals that are undefined pass through here unharmed: `?.amount` gives undefined, which the
  // card counts as 0, and the summary has defaults of its own.
  return (
    <ScrollView contentContainerStyle={style.content}>
      <View style={style.badge}>
        <Typography variant="s">{getCapitalizeEveryWord(dateBadge)}</Typography>
      </View>
      <View style={style.block}>
        <Section icon="balance" title={t('summaryHeaderLabel')}>
          <BalanceCardDetails sale={totalsSalesResponse?.amount} expense={totalsExpensesResponse?.amount} />
        </Section>
        <Divider />
        <IncomeAndExpenseSummary
          totalsSalesResponse={totalsSalesResponse}
          totalsExpensesResponse={totalsExpensesResponse}
        />
      </View>
      <View style={style.block}>
        <ProductSummary productsResponse={productsResponse} />
      </View>
    </ScrollView>
  );
}

/**
 * Stands outside the component, so the adapter is given the same function at each render. In
 * `content` the bottom padding overrides the general one on that side only.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {padding: spacing.m, paddingBottom: spacing.xxl, gap: spacing.m},
    badge: {
      alignSelf: 'center',
      paddingHorizontal: spacing.m,
      paddingVertical: spacing.xxs,
      borderRadius: corners.xl,
      backgroundColor: colors.neutrals.gray_300,
    },
    block: {
      padding: spacing.m,
      gap: spacing.m,
      borderWidth: 1,
      borderColor: colors.neutrals.gray_400,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.white,
    },
    state: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.l, gap: spacing.m},
    statePicture: {width: resPx(120), height: resPx(120)},
    stateText: {textAlign: 'center'},
    retry: {flexDirection: 'row', alignItems: 'center', padding: spacing.xs, gap: spacing.xs},
    retryLabel: {textDecorationLine: 'underline'},
    retryPicture: {width: resPx(24), height: resPx(24)},
  });
