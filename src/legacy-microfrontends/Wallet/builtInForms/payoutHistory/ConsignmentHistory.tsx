/*
 * Lists the payouts of a period under a card with their total and a way to ask for a report. Rows
 * and range both come from the caller, and nothing here filters one by the other, so they must
 * describe the same period. A tap on a row opens the payout's detail, and a tap on the card opens
 * the drawer that sends the report.
 */
import {useNavigation} from '@react-navigation/native';
import {FlatList} from 'react-native';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {Box} from '../../components/foundations/Box';
import {Text} from '../../components/foundations/Text';
import {WalletTransactionItem} from '../../components/rows/WalletTransactionItem';
import {ErrorHandlerView} from '../../components/states/ErrorHandlerView';
import {useGlobalContext} from '../../context/GlobalContext';
import {EVENT_NAME, eventHandler} from '../../events';
import {ROUTES, type WalletNavigation} from '../../routes';
import type {Disbursement, ReportRange} from '../../services/types';
import {fsTag} from '../../utils/fsTag';
import {ReportDownloadCard} from './ReportDownloadCard';

const {WALLET_PAYOUT_REPORT_SELECTED, WALLET_DEPOSIT_DETAIL_STARTED} = EVENT_NAME;

interface ConsignmentHistoryProps {
  dateRange: ReportRange;
  disbursementsData: Disbursement[];
}

/** The payouts of a period. */
export function ConsignmentHistory({dateRange, disbursementsData}: ConsignmentHistoryProps) {
  const {navigate} = useNavigation<WalletNavigation>();
  const {sharedSplits, sharedModals} = useGlobalContext();
  // Rounded because sums of fractions drift: 0.1 + 0.2 gives 0.30000000000000004. The starting 0
  // matters as well, since `reduce` on an empty array throws without it.
  const total = roundMoney(disbursementsData.reduce((sum, {value}) => sum + value, 0));

  const askForReport = () => {
    eventHandler(['amplitude'], WALLET_PAYOUT_REPORT_SELECTED);
    // The drawer gets the date range and not the rows, so the report is asked for by period. Its
    // promise is not awaited.
    void sharedModals.sendReportEmailDrawer.open({range: dateRange});
  };
  const openPayout = (disbursementId: string) => {
    navigate(ROUTES.DISBURSEMENT_DETAIL, {disbursementId});
    eventHandler(['amplitude', 'braze'], WALLET_DEPOSIT_DETAIL_STARTED);
  };

  // The report card sits in the header, so an empty period still shows it, with a total of 0 and
  // the link disabled, above the not-found view. The heading is left out then. The status of each
  // row is a fixed text, not a field of the payout.
  return (
    <FlatList
      testID="wallet-consignment-history-completed"
      data={disbursementsData}
      keyExtractor={({id}) => id}
      ListHeaderComponent={
        <>
          {sharedSplits.showReportBanner && <ReportDownloadCard amount={total} onDownloadPress={askForReport} />}
          {disbursementsData.length > 0 && (
            <Text bold wrap role="heading" padding="0 m">
              Consignaciones recibidas en tu cuenta
            </Text>
          )}
        </>
      }
      ListEmptyComponent={<ErrorHandlerView errorType="NOT_FOUND" sourceScreen={ROUTES.CONSIGMENT_HISTORY} />}
      renderItem={({item: {id, date, value}}) => (
        <Box padding="0 m">
          <WalletTransactionItem
            ItemType="CONSIGNMENTS"
            concept="Enviado a tu cuenta"
            date={date}
            value={value}
            status="Enviado"
            withBorder
            withNavigationStyle
            testID={fsTag`disbursement-detail-cta`}
            onPress={() => openPayout(id)}
          />
        </Box>
      )}
    />
  );
}
