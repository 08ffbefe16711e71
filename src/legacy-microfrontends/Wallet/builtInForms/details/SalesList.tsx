import type {ReactElement} from 'react';
import {FlatList} from 'react-native';
import {Text} from '../../components/foundations/Text';
import {Transaction} from '../../components/icons/Interface';
import {RotatedTransactionIcon} from '../../components/icons/rotatedIcons';
import {render} from '../../components/rows/entryLook';
import {TransactionRow} from '../../components/rows/TransactionRow';
import type {DisbursementSale} from '../../services/types';
import {sortNewestFirst} from '../sortNewestFirst';

interface SalesListProps {
  /** The card above the list, which scrolls with it. */
  header: ReactElement;
  title: string;
  sales?: DisbursementSale[];
  /** What tells where the money of a row comes from. */
  surname: 'product' | 'concept';
  /** How far the payout has come. */
  state: string;
  color: 'green' | 'blue';
}

/** What a payout consists of, the newest first. */
export function SalesList({header, title, sales = [], surname, state, color}: SalesListProps) {
  return (
    <FlatList
      data={sortNewestFirst(sales)}
      keyExtractor={({id}, index) => `${index}${id}`}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={
        <>
          {header}
          {sales.length > 0 && (
            <Text bold role="heading" margin={{top: 'm'}}>
              {title}
            </Text>
          )}
        </>
      }
      renderItem={({item}) => {
        const look = item.isNegative ? render('red', RotatedTransactionIcon) : render(color, Transaction);
        return (
          <TransactionRow
            Icon={look.icon}
            color={look.color}
            name={item.description}
            surname={item[surname]}
            value={item.value}
            time={item.date}
            state={item.isNegative ? 'Pagado' : state}
            testID="sales-detail-trx"
          />
        );
      }}
    />
  );
}
