/*
 * Joins two queries, the balance of a range and the earnings of its products, into one page. The
 * range comes from the route; `withLoading` keeps a pulsing placeholder up until both have
 * answered, or until a failure or a lost connection has to be told. A retry asks for both again.
 */
import {resPx} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {MaskedLoaderMovementsDetails} from '@/modules/core/design/states/maskedLoaders';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {withLoading} from '@/modules/core/utils/withLoading';
import {createProfitsBalanceRequest, getDateBadge} from './detailRange';
import {MovementsDetailsWithProducts} from './MovementsDetailsWithProducts';
import {useBalanceDetails} from './useBalanceDetails';
import {useGetDetailMovementsWithProducts} from './useGetDetailMovementsWithProducts';

/** The balance in detail with what products earned, for the range that it was opened with. */
export function MovementsDetailsWithProductsLoad({route}: Pick<ScreenProps<'movementsDetails'>, 'route'>) {
  const {store} = useSession();
  const {languageFormatter} = useLanguageContext();
  const {isConnected} = useInternetConnection();
  // Built once, at the first render. A missing end of the range becomes the current second, so a
  // request built at each render would keep changing the query's key and start new queries.
  const [profitsRequest] = useState(() => createProfitsBalanceRequest(store.id, route.params));
  const balance = useBalanceDetails(route.params.dateRangeData);
  const profits = useGetDetailMovementsWithProducts(profitsRequest);
  // `isLoadingError` is set only when the first load fails; a later refetch that fails leaves the
  // data on screen.
  const hasErrorOnFetch = balance.isError || profits.isLoadingError;

  const fetchData = () => {
    void balance.refetch();
    void profits.refetch();
  };

  // The last value is the way out of the placeholder: `true` shows the page at once with its
  // notice, and `false` holds nothing up because it isn't null.
  return withLoading(
    <MovementsDetailsWithProducts
      productsResponse={profits.data}
      hasErrorOnFetch={hasErrorOnFetch}
      totalsSalesResponse={balance.sales}
      totalsExpensesResponse={balance.expenses}
      dateBadge={getDateBadge(route.params, languageFormatter.formatDate)}
      fetchData={fetchData}
    />,
    [balance.sales, balance.expenses, profits.data, hasErrorOnFetch || !isConnected],
    <Pulse style={styles.placeholder}>
      <MaskedLoaderMovementsDetails />
    </Pulse>,
  );
}

const styles = StyleSheet.create({placeholder: {flex: 1, padding: resPx(16)}});
