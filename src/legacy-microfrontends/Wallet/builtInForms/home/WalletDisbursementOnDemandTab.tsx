/*
 * Shows the quick payouts of the store, loading them for the focused tab and not on mount.
 * `CommonView` turns the state of the query into the skeleton, the failure view or the list. A tap
 * on a row opens the detail of that payout by its id.
 */
import {useIsFocused, useNavigation} from '@react-navigation/native';
import {FlatList} from 'react-native';
import {Content} from '../../components/foundations/Content';
import {Transaction} from '../../components/icons/Interface';
import {TransactionRow} from '../../components/rows/TransactionRow';
import {useGetDisbursementsOnDemand} from '../../hooks';
import {useLoadWhen} from '../../hooks/useLoadWhen';
import {ROUTES, type WalletNavigation} from '../../routes';
import {CommonView} from '../../services/CommonView';
import {sortNewestFirst} from '../sortNewestFirst';
import {EmptyState} from './EmptyState';
import {LoadFailure} from './LoadFailure';
import {TransactionsGroupLoader} from './TransactionsGroupLoader';

export function WalletDisbursementOnDemandTab() {
  const {navigate} = useNavigation<WalletNavigation>();
  // `onMount: false` leaves the start of the request to `useLoadWhen` below, which is given the
  // focus of the tab. Without that call nothing would load until a retry, as the same `query`
  // serves the button of the failure view.
  const {viewState, query} = useGetDisbursementsOnDemand({onMount: false});
  useLoadWhen(useIsFocused(), query);

  // Data that is null, absent or an empty array falls to `EmptyState`. For the rows,
  // `formatTime={String}` shows `date` as the text it arrives as, with no formatting by the row.
  return (
    <CommonView
      state={viewState}
      onLoading={() => <TransactionsGroupLoader />}
      onError={() => <LoadFailure onRetry={() => void query()} />}
      onData={(payouts) => (
        <Content>
          {payouts?.length ? (
            <FlatList
              data={sortNewestFirst(payouts)}
              keyExtractor={({id}) => id}
              showsVerticalScrollIndicator={false}
              renderItem={({item: {id, description, value, concept, date, status}}) => (
                <TransactionRow
                  Icon={Transaction}
                  color="blue"
                  name={description}
                  value={value}
                  surname={concept}
                  time={date}
                  formatTime={String}
                  state={status}
                  testID="trx-disbursment-on-demand"
                  onPress={() => navigate(ROUTES.DISBURSEMENT_ON_DEMAND_DETAIL, {disbursementId: id})}
                />
              )}
            />
          ) : (
            <EmptyState />
          )}
        </Content>
      )}
    />
  );
}
