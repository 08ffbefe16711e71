/*
 * Wraps `LongList` with what paged lists here share: pull to refresh, a footer that follows the
 * pages, and an empty state. The caller owns the rows and the pages; scrolling asks for more
 * through `pages.loadMore`, and pulling down calls `onRefresh`.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ComponentType, ReactElement} from 'react';
import {RefreshControl, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {ListEnd} from '@/modules/core/design/ListEnd';
import {LongList} from '@/modules/core/design/LongList';
import type {Pages} from '@/modules/core/query/readPages';

interface PagedListProps<Row> {
  rows: Row[];
  pages: Pages;
  /**
   * Has to be unique among all loaded rows and stay the same for a row, since the list tells rows
   * apart by it.
   */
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
  pages,
  getKey,
  renderRow,
  onRefresh,
  header,
  emptyState,
  Separator,
  contentStyle,
}: PagedListProps<Row>) {
  const {style} = useThemedStyleAdapter(createStyles);

  // Without rows the header is dropped, so the empty state stands without it. `refreshing` is
  // fixed at false: pulling starts `onRefresh`, but the spinner doesn't follow its progress.
  // `contentStyle` comes last and so wins over the padding.
  return (
    <LongList
      rows={rows}
      keyExtractor={getKey}
      renderRow={renderRow}
      loadMore={pages.loadMore}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      ListHeaderComponent={rows.length > 0 ? header : null}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={emptyState}
      ListFooterComponent={<ListEnd pages={pages} />}
      contentContainerStyle={[style.content, contentStyle]}
    />
  );
}

/**
 * `flexGrow` lets short content fill the height of the list, which gives an empty state the whole
 * space.
 */
const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({content: {flexGrow: 1, padding: spacing.m}});
