import type {ReactElement} from 'react';
import {FlatList, type FlatListProps} from 'react-native';
import {NextPage} from './NextPage';
import {accessibleRows} from './accessibleRows';

export interface LongListProps<Row> extends Omit<FlatListProps<Row>, 'data' | 'renderItem'> {
  /** They are told apart by their `id`, unless `keyExtractor` says how. */
  rows: Row[];
  /** With what stands between two rows, where all are alike. The list finds its way by it, without measuring each row. */
  rowHeight?: number;
  renderRow: (row: Row, index: number) => ReactElement;
  /** Brings the next page. Absent while there is nothing more to load. */
  loadMore?: () => unknown;
}

/** Up to thousands of rows, of which more are loaded while the user scrolls. */
export function LongList<Row>({rows, rowHeight, renderRow, loadMore, ...listProps}: LongListProps<Row>) {
  return (
    <FlatList
      {...accessibleRows({count: rows.length, isEven: rowHeight !== undefined})}
      data={rows}
      renderItem={({item, index}) => (
        <>
          {renderRow(item, index)}
          {index === rows.length - 1 && loadMore && <NextPage load={loadMore} />}
        </>
      )}
      {...(rowHeight && layOutBy(rowHeight))}
      // Rows are drawn two screens ahead, which is also when the next page is asked for, and few at a time:
      // more of them hold up a frame on a cheap phone.
      windowSize={5}
      maxToRenderPerBatch={2}
      showsVerticalScrollIndicator={false}
      {...listProps}
    />
  );
}

const layOutBy = (rowHeight: number) => ({
  getItemLayout: (_rows: unknown, index: number) => ({index, length: rowHeight, offset: rowHeight * index}),
});
