import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactElement} from 'react';
import {FlatList, StyleSheet, View, type FlatListProps} from 'react-native';
import {NextPage} from '@/modules/core/design/NextPage';
import type {Product} from '@/modules/Inventory/types';
import {LoadingSearchProducts} from './LoadingSearchProducts';

export interface ProductRowsProps extends Omit<FlatListProps<Product>, 'data' | 'renderItem'> {
  products: Product[];
  /** Absent while there is nothing more to load. */
  loadMore?: () => unknown;
  /** Nothing is known of the products yet. */
  isPending?: boolean;
}

interface CardProps {
  /** The list finds its way by it, without measuring each card. */
  cardHeight: number;
  renderCard: (product: Product, index: number) => ReactElement;
}

/** Products one below the other, of which more are loaded while the user scrolls. */
export function ProductRows({
  products,
  loadMore,
  isPending = false,
  cardHeight,
  renderCard,
  ListEmptyComponent,
  contentContainerStyle,
  ...listProps
}: ProductRowsProps & CardProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const length = cardHeight + style.row.marginBottom;

  return (
    <FlatList
      role="list"
      data={products}
      keyExtractor={({id}) => id}
      renderItem={({item, index}) => (
        <View style={style.row}>
          {renderCard(item, index)}
          {index === products.length - 1 && loadMore && <NextPage load={loadMore} />}
        </View>
      )}
      getItemLayout={(_, index) => ({index, length, offset: length * index})}
      // Few cards at a time, two screens ahead: more of them hold up a frame on a cheap phone.
      windowSize={5}
      maxToRenderPerBatch={2}
      showsVerticalScrollIndicator={false}
      ListEmptyComponent={isPending ? <LoadingSearchProducts /> : ListEmptyComponent}
      contentContainerStyle={[style.content, contentContainerStyle]}
      {...listProps}
    />
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {flexGrow: 1, paddingBottom: spacing.xl},
    row: {marginBottom: spacing.m},
  });
