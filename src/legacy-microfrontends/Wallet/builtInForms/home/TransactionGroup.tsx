/*
 * Lists the terminal's transactions, newest first, under an optional heading and at most one
 * alert. The parent owns loading and refreshing and decides through `hasMoneyPending` whether
 * there is a list at all. A tap on a row leads to one of two detail screens, depending on the sign
 * of the entry.
 */
import {useNavigation} from '@react-navigation/native';
import {FlatList} from 'react-native';
import {Box} from '../../components/foundations/Box';
import {Text} from '../../components/foundations/Text';
import {inferredItemType} from '../../components/rows/entryLook';
import {TransactionRow} from '../../components/rows/TransactionRow';
import {EmptyStateView} from '../../components/states/EmptyStateView';
import {ROUTES, type WalletNavigation} from '../../routes';
import type {WalletSummary, WalletTransaction} from '../../services/types';
import {fsTag} from '../../utils/fsTag';
import {renderTransactionAlert} from '../details/renderTransactionAlert';
import {sortNewestFirst} from '../sortNewestFirst';

interface TransactionGroupProps {
  onRefresh: () => void;
  refreshing: boolean;
  /**
   * When false the empty state is drawn, even if `transactionServices` carries entries.
   */
  hasMoneyPending: boolean;
  transactionServices?: WalletSummary['services'];
  /** The tab has a label already, so the list needs no heading. */
  showWalletDisbursementsTab: boolean;
}

/** Of all that could be said about the entries, the first thing. */
function renderTransactionsAlert(transactions: WalletTransaction[] = []) {
  // Searches in the order received, not the sorted one, so the alert shown need not belong to the
  // newest entry. `renderTransactionAlert` serves as the test too: the first entry for which it
  // gives something truthy wins, and it is called once more for the result.
  const remarkable = transactions.find((transaction) => renderTransactionAlert(transaction));
  return remarkable ? renderTransactionAlert(remarkable) : null;
}

/** What the card terminal has earned and the store has yet to receive. */
export function TransactionGroup({
  onRefresh,
  refreshing,
  hasMoneyPending,
  transactionServices,
  showWalletDisbursementsTab,
}: TransactionGroupProps) {
  const {navigate} = useNavigation<WalletNavigation>();
  // A missing summary becomes an empty list, so the sort and the alert search below always have an
  // array.
  const transactions = transactionServices?.pos.transactions ?? [];

  const openDetail = (transaction: WalletTransaction) => {
    const {id: transactionId, origin, failed, isNegative, date, value, description} = transaction;
    // The two detail routes take different parameters. A negative entry brings along the values to
    // show, whereas the other route gets the id, the origin and the failure flag.
    if (isNegative) {
      navigate(ROUTES.NEGATIVE_ENTRY_DETAIL, {transactionId, item: {date, value, description, origin}});
    } else {
      navigate(ROUTES.TRANSACTION_DETAIL, {transactionId, transactionOrigin: origin, hasTransactionError: failed});
    }
  };

  // This way out has no `FlatList`, hence no pull to refresh; its button goes to the payout
  // history instead.
  if (!hasMoneyPending) {
    return (
      <EmptyStateView
        hasCTA
        type="NOT_FOUND"
        sourceScreen={ROUTES.WALLET_HOME}
        onPressCTA={() => navigate(ROUTES.CONSIGMENT_HISTORY)}
      />
    );
  }

  return (
    <Box expand background="neutrals.white" margin={{top: 'sm'}}>
      <FlatList
        data={sortNewestFirst(transactions)}
        keyExtractor={({id}) => id}
        showsVerticalScrollIndicator={false}
        onRefresh={onRefresh}
        refreshing={refreshing}
        ListHeaderComponent={
          <>
            {!showWalletDisbursementsTab && <Heading />}
            {renderTransactionsAlert(transactions)}
          </>
        }
        renderItem={({item}) => {
          // Values are negated for display when `isNegative` is set, so `value` is expected
          // without a sign: 500 with the flag is shown as -500.
          const {color, icon} = inferredItemType(item);
          return (
            <TransactionRow
              Icon={icon}
              color={color}
              name={item.description}
              surname={item.product}
              value={item.isNegative ? -item.value : item.value}
              time={item.date}
              state={item.rawStatus.statusLabel}
              testID={fsTag`transaction-detail-cta`}
              onPress={() => openDetail(item)}
            />
          );
        }}
      />
    </Box>
  );
}

/**
 * Declared after its use, which works because the name is looked up when the list renders, after
 * the module has been evaluated.
 */
const Heading = () => (
  <>
    <Text bold role="heading" margin={{top: 'sm'}}>
      Transacciones
    </Text>
    <Text.Sm wrap margin={{bottom: 'm'}}>
      Recibirás el dinero de tus transacciones luego de 24 horas hábiles.
    </Text.Sm>
  </>
);
