import type {ReactElement} from 'react';
import {FlatList, View, type CellRendererProps, type FlatListProps} from 'react-native';
import {NextPage} from './NextPage';

export interface LongListProps<Row> extends Omit<FlatListProps<Row>, 'data' | 'renderItem'> {
  rows: Row[];
  /** With what stands between two rows. The list finds its way by it, without measuring each row. */
  rowHeight: number;
  renderRow: (row: Row, index: number) => ReactElement;
  /** Brings the next page. Absent while there is nothing more to load. */
  loadMore?: () => unknown;
}

/** Thousands of rows of one height, of which more are loaded while the user scrolls. */
export function LongList<Row extends {id: string}>({
  rows,
  rowHeight,
  renderRow,
  loadMore,
  ...listProps
}: LongListProps<Row>) {
  return (
    <FlatList
      role="list"
      data={rows}
      keyExtractor={({id}) => id}
      renderItem={({item, index}) => (
        <>
          {renderRow(item, index)}
          {index === rows.length - 1 && loadMore && <NextPage load={loadMore} />}
        </>
      )}
      getItemLayout={(_, index) => ({index, length: rowHeight, offset: rowHeight * index})}
      CellRendererComponent={UnmeasuredCell}
      // Rows are drawn two screens ahead, which is also when the next page is asked for, and few at a time:
      // more of them hold up a frame on a cheap phone.
      windowSize={5}
      maxToRenderPerBatch={2}
      showsVerticalScrollIndicator={false}
      {...listProps}
    />
  );
}

/** In browsers the list would measure each cell all the same, and draw itself anew after each. */
const UnmeasuredCell = <Row,>(cell: CellRendererProps<Row>) => <View {...cell} onLayout={undefined} />;
