import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactElement} from 'react';
import {useTranslation} from 'react-i18next';
import {FlatList, RefreshControl, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import type {Pages} from '@/modules/Contact/utils/readPages';
import {NextPage} from '@/modules/core/design/NextPage';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';

interface PagedListProps<Row> {
  rows: Row[];
  pages: Pages;
  getKey: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  onRefresh: () => void;
  /** Stands above the rows, and only with them. */
  header?: ReactElement | null;
  emptyState: ReactElement;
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
  contentStyle,
}: PagedListProps<Row>) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.genericError'});
  const {style} = useThemedStyleAdapter(createStyles);

  const renderEnd = () => {
    if (isFetchingNextPage) return <LoadingSpinner containerStyle={style.end} />;
    return hasMoreFailed ? (
      <View style={style.end}>
        <PrimaryButton type="LINK" withLinkIcon={false} text={t('ctaLabel')} onPress={loadMore} />
      </View>
    ) : null;
  };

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
      ListEmptyComponent={emptyState}
      ListFooterComponent={renderEnd()}
      contentContainerStyle={[style.content, contentStyle]}
    />
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {flexGrow: 1, padding: spacing.m},
    end: {flex: 0, alignItems: 'center', padding: spacing.m},
  });
