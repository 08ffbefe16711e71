/*
 * Draws the balance card from the totals of `useBalance`, which are formatted and then passed
 * through `renderFigure` as ready elements. Pulling down and the card's retry button share one
 * refetch, which renews the balance, both lists and the permissions. The connection and the user's
 * permissions decide what can be pressed.
 */
import {CardDetails, FontTypes, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {RefreshControl, ScrollView, StyleSheet, type ViewStyle} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useSession} from '@/modules/core/session/SessionContext';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {useBalance} from '@/modules/Movements/hooks/useBalance';
import {Loading} from './Loading';
import {PosTooltip} from './PosTooltip';
import {useRefetchMovements} from './useRefetchMovements';

interface BalanceSummaryProps {
  /** Whether a sale of these days was paid on the card terminal. */
  hasPOSTrx: boolean;
  handleDownloadReport: () => void;
  handleViewReport: () => void;
  /**
   * Shown when left out; a screen has to pass false to hide the link.
   */
  showViewReport?: boolean;
}

/** The balance of the chosen days, with the ways to its reports and its detail. */
export function BalanceSummary({
  hasPOSTrx,
  handleDownloadReport,
  handleViewReport,
  showViewReport = true,
}: BalanceSummaryProps) {
  const {t} = useTranslation();
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  // Without DOWNLOAD_BALANCE_REPORT the download is disabled, while the way to the detail doesn't
  // depend on this permission.
  const {isPermissionGranted} = useSession();
  const {isConnected} = useInternetConnection();
  // The totals are compared and formatted on every render, even while loading, when `renderFigure`
  // drops the text. So they have to be usable as numbers before the first answer.
  const {salesTotal, expensesTotal, balanceTotal, isLoading, isError} = useBalance();
  const {refetchMovements} = useRefetchMovements();

  // Gives a pulsing bar while loading, else the text. Sales and expenses take the default gray;
  // the balance passes its own colour and a narrower bar.
  const renderFigure = (figure: string, color: string = style.figure.color, loadingStyle?: ViewStyle) =>
    isLoading ? (
      <Loading containerStyle={loadingStyle} />
    ) : (
      <Typography variant="s" fontFamily={FontTypes.Roboto700} color={color}>
        {figure}
      </Typography>
    );

  // Expenses of 8000 read "- $8.000", and none read " $0", because the minus is added here. The
  // balance gets no sign here: -20.5 is left to the formatter, which writes "$-20,5". `refreshing`
  // stays false, so the pull spinner isn't tied to the queries; the bars tell of loading instead.
  return (
    <ScrollView
      contentContainerStyle={style.content}
      refreshControl={<RefreshControl refreshing={false} onRefresh={refetchMovements} />}
    >
      <PosTooltip hasPOSTrx={hasPOSTrx}>
        <CardDetails
          Balance={t('movements.movement.balance')}
          valueBalance={renderFigure(
            formatCurrency(balanceTotal),
            (balanceTotal > 0 ? style.profit : style.loss).color,
            style.balanceLoading,
          )}
          incomeText={t('movements.detailMovements.sale')}
          salesTotal={renderFigure(formatCurrency(salesTotal))}
          outcomeText={t('movements.detailMovements.expense')}
          expensesTotal={renderFigure(`${expensesTotal > 0 ? '-' : ''} ${formatCurrency(expensesTotal)}`)}
          error={isError}
          errorText={t('commons.genericError.title')}
          errorTextButton={t('commons.genericError.ctaLabel')}
          handleReload={refetchMovements}
          isConnected={isConnected}
          offlineText={t('movements.movement.connectInternet')}
          downloadReports={t('movements.movement.downloadReports')}
          handleDownload={handleDownloadReport}
          disabledDownloadReports={!isPermissionGranted(PERMISSIONS.DOWNLOAD_BALANCE_REPORT)}
          showViewReport={showViewReport}
          ViewBalance={t('movements.movement.viewBalance')}
          handleViewReport={handleViewReport}
          disabled={!isConnected}
        />
      </PosTooltip>
    </ScrollView>
  );
}

/**
 * `figure`, `profit` and `loss` are read for their `color` and aren't applied as styles, so
 * anything else added to them would have no effect.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    // The card keeps less room at its left than at its right.
    content: {paddingLeft: spacing.m - spacing.s},
    figure: {color: colors.neutrals.gray_800},
    profit: {color: colors.tertiary.tertiary_600},
    loss: {color: colors.semantic.danger.danger_500},
    balanceLoading: {width: '40%'},
  });
