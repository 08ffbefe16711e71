import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ComponentType, ReactElement} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {ListEnd} from '@/modules/core/design/ListEnd';
import {LongList} from '@/modules/core/design/LongList';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {ListLoading} from '@/modules/core/design/states/ListLoading';
import {Offline} from '@/modules/core/design/states/Offline';
import {useRefetchMovements} from '@/modules/Movements/components/BalanceCard/useRefetchMovements';
import type {usePaginatedMovements} from '@/modules/Movements/hooks/usePaginatedMovements';
import {usePaymentMethodNames} from '@/modules/Transactions/hooks/usePaymentMethodNames';
import type {Transaction} from '@/modules/Transactions/types';
import {Empty} from './Empty';

export interface MovementRowProps {
  transaction: Transaction;
  /** The name of how it was paid. */
  paymentMethod?: string;
  onOpen: (transaction: Transaction) => void;
}

interface TransactionTapProps {
  movements: ReturnType<typeof usePaginatedMovements>;
  Row: ComponentType<MovementRowProps>;
  onOpen: MovementRowProps['onOpen'];
  /** Stands above the rows. */
  header: ReactElement | null;
  search: string;
  /** How often something was recorded that led here. */
  arrivals: number;
}

/** One of the two lists, or what stands in its place. */
export function TransactionTap({movements, Row, onOpen, header, search, arrivals}: TransactionTapProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {isConnected} = useInternetConnection();
  const methodNames = new Map(usePaymentMethodNames().map(({id, name}) => [id, name]));
  const {listId, transactions, isEmpty, isLoading, isError, loadMoreTransactions} = movements;
  // The balance above has mostly failed too.
  const {refetchMovements} = useRefetchMovements();

  if (!isConnected) return <Offline onPress={refetchMovements} />;
  if (isError) {
    return (
      <GenericError
        title={t('transactionsError.title')}
        subtitle={t('transactionsError.subtitle')}
        onPress={refetchMovements}
      />
    );
  }
  if (isLoading) return <ListLoading rowHeight={54} testID="transactions-loading" />;

  if (isEmpty) return <Empty hasFilterBySearch={search !== ''} refetch={refetchMovements} />;

  return (
    <LongList
      // Other rows begin at the top, where a new sale stands too.
      key={`${listId} ${arrivals}`}
      rows={transactions}
      rowHeight={ROW_HEIGHT}
      renderRow={(transaction) => (
        <Row transaction={transaction} paymentMethod={methodNames.get(transaction.paymentTypeId)} onOpen={onOpen} />
      )}
      loadMore={loadMoreTransactions}
      // New sales push no row from under the finger. Browsers see to that themselves.
      maintainVisibleContentPosition={{minIndexForVisible: 0, autoscrollToTopThreshold: 80}}
      contentContainerStyle={style.rows}
      ListHeaderComponent={header}
      ListFooterComponent={<ListEnd pages={movements} />}
    />
  );
}

const ROW_HEIGHT = resPx(72);

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    rows: {
      paddingTop: spacing.xs,
      paddingHorizontal: spacing.m,
      // The last row stays clear of the buttons.
      paddingBottom: resPx(56),
    },
  });
