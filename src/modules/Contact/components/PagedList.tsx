import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ComponentType, ReactElement} from 'react';
import {FlatList, RefreshControl, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import type {Pages} from '@/modules/Contact/utils/readPages';
import {ListEnd} from '@/modules/core/design/ListEnd';
import {NextPage} from '@/modules/core/design/NextPage';

interface PagedListProps<Row> {
  rows: Row[];
  pages: Pages;
  getKey: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  onRefresh: () => void;
  /** Stands above the rows, and only with them. */
  header?: ReactElement | null;
  emptyState: ReactElement;
  /** Stands between two rows. */
  Separator?: ComponentType;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A list that loads further pages by itself while the user scrolls. */
export function PagedList<Row>({
  rows,
  pages: {isFetchingNextPage, hasMoreFailed, isMoreDue, loadMore},
  getKey,
  renderRow,
  onRefresh,
  header,
  emptyState,
  Separator,
  contentStyle,
}: PagedListProps<Row>) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <FlatList
      role={rows.length > 0 ? 'list' : undefined}
      data={rows}
      keyExtractor={getKey}
      renderItem={({item, index}) => (
        <>
          {renderRow(item)}
          {index === rows.length - 1 && isMoreDue && <NextPage load={loadMore} />}
        </>
      )}
      // Rows are drawn two screens ahead, which is also when the next page is asked for.
      windowSize={5}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      ListHeaderComponent={rows.length > 0 ? header : null}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={emptyState}
      ListFooterComponent={
        <ListEnd pages={{isLoadingMore: isFetchingNextPage, hasMoreFailed, tryMoreAgain: loadMore}} />
      }
      contentContainerStyle={[style.content, contentStyle]}
    />
  );
}

const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({content: {flexGrow: 1, padding: spacing.m}});
