/*
 * Lists products in rows of one fixed height and leaves the drawing of each card to the caller's
 * `renderCard`. While `isPending` holds, a loading view takes the place of the caller's own empty
 * view. Props that aren't named here go on to `LongList`.
 */
import {useTheme} from 'native-ui-kit';
import type {ReactElement} from 'react';
import {LongList, type LongListProps} from '@/modules/core/design/LongList';
import {ItemSeparator, SEPARATOR_HEIGHT} from '@/modules/Inventory/components/ItemSeparator';
import type {Product} from '@/modules/Inventory/types';
import {LoadingSearchProducts} from './LoadingSearchProducts';

/**
 * `rows`, `rowHeight` and `renderRow` are left out because they are derived here from `products`,
 * `cardHeight` and `renderCard`. The remaining list props are spread last, so they win over the
 * ones set here, such as `ItemSeparatorComponent`.
 */
export interface ProductRowsProps extends Omit<LongListProps<Product>, 'rows' | 'rowHeight' | 'renderRow'> {
  products: Product[];
  /** Nothing is known of the products yet. */
  isPending?: boolean;
}

interface CardProps {
  /**
   * Height of the card alone, as the separator is added below: a card of 100 with a separator of 8
   * would give rows of 108.
   */
  cardHeight: number;
  renderCard: (product: Product, index: number) => ReactElement;
}

/** Products one below the other, of which more are loaded while the user scrolls. */
export function ProductRows({
  products,
  isPending = false,
  cardHeight,
  renderCard,
  ListEmptyComponent,
  contentContainerStyle,
  ...listProps
}: ProductRowsProps & CardProps) {
  const {spacing} = useTheme().theme;

  return (
    <LongList
      rows={products}
      rowHeight={cardHeight + SEPARATOR_HEIGHT}
      renderRow={renderCard}
      ItemSeparatorComponent={ItemSeparator}
      ListEmptyComponent={isPending ? <LoadingSearchProducts /> : ListEmptyComponent}
      contentContainerStyle={[{flexGrow: 1, paddingBottom: spacing.xl}, contentContainerStyle]}
      {...listProps}
    />
  );
}
