import {FlatList} from 'react-native';
import type {ReactElement} from 'react';
import {Text} from '../../components/foundations/Text';
import type {DisbursementSale} from '../../services/types';
import {sortNewestFirst} from '../../utils/sortNewestFirst';

interface SalesListProps {
  /** The card above the list, which scrolls with it. */
  header: ReactElement;
  title: string;
  sales?: DisbursementSale[];
  renderSale: (sale: DisbursementSale) => ReactElement;
}

/** What a payout consists of, the newest first. */
export function SalesList({header, title, sales = [], renderSale}: SalesListProps) {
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
      renderItem={({item}) => renderSale(item)}
    />
  );
}
